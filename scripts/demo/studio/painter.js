// Small helpers for painting light, weather and scenery on a canvas.
export function randomFrom(text) {
  // The hash of the text seeds the generator, so equal texts give equal sequences. Pictures depend
  // on the order in which numbers are taken.
  let state = 2166136261;
  for (const letter of text) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    // Setting the lowest bit keeps the multiplier odd, so the product doesn't lose its low bits.
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    // The unsigned shift and the division by 2 to the 32nd give 0 up to, but not including, 1. An
    // index made with Math.floor therefore stays inside its list.
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
}

export const between = (random, low, high) => low + random() * (high - low);

export function layer(width, height) {
  // Fractional sizes are rounded up: 337.5 gives 338 rows. Callers get the context and reach the
  // canvas through it.
  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil(width);
  canvas.height = Math.ceil(height);
  return canvas.getContext('2d');
}

export function gradient(g, from, to, stops) {
  const fill = g.createLinearGradient(...from, ...to);
  stops.forEach(([at, color]) => fill.addColorStop(at, color));
  return fill;
}

/** From 0 to 255, as two digits of a colour. */
const toHex = value => Math.round(value).toString(16).padStart(2, '0');

/**
 * Expects #rrggbb and drops opacity digits that are already there. An opacity of 0.5 becomes
 * 127.5, rounded to 128, so '#ffc46b' turns into '#ffc46b80'.
 */
export const alpha = (hex, opacity) => hex.slice(0, 7) + toHex(Math.max(0, Math.min(1, opacity)) * 255);

export function mix(one, other, share) {
  // Reads just the six colour digits, so opacity is lost. A share of 0 gives the first colour, 1
  // the second, and 0.5 between black and white gives '#808080'.
  const parts = hex => [1, 3, 5].map(at => parseInt(hex.slice(at, at + 2), 16));
  const a = parts(one);
  const b = parts(other);
  return `#${a.map((value, i) => toHex(value + (b[i] - value) * share)).join('')}`;
}

export function glow(g, x, y, radius, color, strength = 1) {
  const fill = g.createRadialGradient(x, y, 0, x, y, radius);
  fill.addColorStop(0, alpha(color, strength));
  fill.addColorStop(0.25, alpha(color, strength * 0.55));
  fill.addColorStop(0.6, alpha(color, strength * 0.14));
  // The same colour at no opacity, so that the square drawn below shows no border.
  fill.addColorStop(1, alpha(color, 0));
  g.fillStyle = fill;
  g.fillRect(x - radius, y - radius, radius * 2, radius * 2);
}

/** Soft, uneven mist over a band of the picture. */
export function mist(g, random, top, bottom, color, strength) {
  const {width} = g.canvas;
  for (let i = 0; i < 26; i++) {
    g.save();
    g.translate(random() * width, between(random, top, bottom));
    // Scaled after the move, the round glow becomes a flat ellipse around its own spot: a radius
    // of 100 reaches 220 sideways and 50 up and down.
    g.scale(2.2, 0.5);
    glow(g, 0, 0, between(random, 0.15, 0.4) * width, color, strength * between(random, 0.1, 0.3));
    g.restore();
  }
}

export function bokeh(g, random, colors, count, top, bottom, size) {
  const {width} = g.canvas;
  g.save();
  g.globalCompositeOperation = 'screen';
  for (let i = 0; i < count; i++) {
    const radius = size * between(random, 0.4, 1.3);
    const color = colors[Math.floor(random() * colors.length)];
    const x = random() * width;
    const y = between(random, top, bottom);
    g.fillStyle = alpha(color, between(random, 0.12, 0.5));
    g.beginPath();
    g.arc(x, y, radius, 0, Math.PI * 2);
    g.fill();
    g.strokeStyle = alpha(color, 0.35);
    g.stroke();
  }
  g.restore();
}

/** A ridge line of mountains or dunes as points from left to right. */
export function ridge(random, width, base, height, roughness) {
  let points = [0, 0];
  points = [between(random, -0.3, 0.3), between(random, -0.3, 0.3)];
  // Each pass puts a shifted midpoint between neighbours, so eight passes turn 2 points into 257.
  // With a roughness of 0.5 the shifts reach 0.5, then 0.25, then 0.125.
  for (let size = 1, depth = 0; depth < 8; depth++, size *= roughness) {
    const next = [];
    points.forEach((value, i) => {
      next.push(value);
      if (i < points.length - 1) next.push((value + points[i + 1]) / 2 + between(random, -0.5, 0.5) * size);
    });
    points = next;
  }
  return points.map((value, i) => [(i / (points.length - 1)) * width, base - value * height]);
}

export function fillBelow(g, points, fill) {
  const {width, height} = g.canvas;
  g.fillStyle = fill;
  g.beginPath();
  // The outline starts and ends outside the canvas, which keeps the lower corners filled.
  g.moveTo(-5, height + 5);
  for (const [x, y] of points) g.lineTo(x, y);
  g.lineTo(width + 5, height + 5);
  g.fill();
}

export function rays(g, random, x, y, length, color, strength, from = 0, to = Math.PI) {
  g.save();
  g.globalCompositeOperation = 'screen';
  g.filter = `blur(${length * 0.012}px)`;
  for (let i = 0; i < 16; i++) {
    // Canvas angles run clockwise from the right, so the default range of 0 to pi points
    // downwards.
    const angle = between(random, from, to);
    const spread = between(random, 0.01, 0.05);
    const fill = g.createRadialGradient(x, y, 0, x, y, length);
    fill.addColorStop(0, alpha(color, strength * between(random, 0.3, 1)));
    fill.addColorStop(1, alpha(color, 0));
    g.fillStyle = fill;
    g.beginPath();
    g.moveTo(x, y);
    g.lineTo(x + Math.cos(angle - spread) * length, y + Math.sin(angle - spread) * length);
    g.lineTo(x + Math.cos(angle + spread) * length, y + Math.sin(angle + spread) * length);
    g.fill();
  }
  g.restore();
}

export function pine(g, x, base, height, color) {
  g.fillStyle = color;
  g.beginPath();
  g.moveTo(x, base - height);
  const tiers = 9;
  for (const side of [1, -1]) {
    for (let i = 0; i < tiers; i++) {
      // The outline runs down the right side and back up the left, so tiers count 1 to 9 and then
      // 9 to 1. The notch therefore follows the tip on the right and precedes it on the left.
      const k = side === 1 ? i + 1 : tiers - i;
      const reach = (k / tiers) * height * 0.2;
      const y = base - height + (k / tiers) * height * 0.94;
      if (side === 1) {
        g.lineTo(x + reach, y);
        g.lineTo(x + reach * 0.5, y - height * 0.012);
      } else {
        g.lineTo(x - reach * 0.5, y - height * 0.012);
        g.lineTo(x - reach, y);
      }
    }
  }
  g.fill();
  g.fillRect(x - height * 0.012, base - height * 0.08, height * 0.024, height * 0.1);
}
