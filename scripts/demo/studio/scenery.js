// The places behind the people. Each painter fills the canvas and tells where its light comes from.
import {
  alpha,
  between,
  bokeh,
  fillBelow,
  glow,
  gradient,
  layer,
  mist,
  mix,
  pine,
  rays,
  ridge,
} from './painter.js';

/**
 * The gradient runs from the top edge down to `horizon`, a fraction of the canvas height, but the
 * fill covers the full canvas. Below the horizon the last stop, `low`, carries on unchanged, so
 * the scene needs no separate backdrop for the ground.
 */
function sky(g, {top, mid, low}, horizon = 0.75) {
  const {width, height} = g.canvas;
  g.fillStyle = gradient(
    g,
    [0, 0],
    [0, height * horizon],
    [
      [0, top],
      [0.55, mid],
      [1, low],
    ],
  );
  g.fillRect(0, 0, width, height);
}

/**
 * Stretches round glows into flat wisps. Centres fall between `top` and `bottom`, given in pixels,
 * and `screen` blending lets overlapping wisps brighten each other without hiding what lies
 * behind.
 */
function clouds(g, random, color, top, bottom, strength) {
  g.save();
  g.globalCompositeOperation = 'screen';
  for (let i = 0; i < 60; i++) {
    // Each wisp gets its own save and restore, because translate and scale multiply onto the
    // current transform and would otherwise pile up over the 60 rounds.
    g.save();
    g.translate(random() * g.canvas.width, between(random, top, bottom));
    g.scale(between(random, 1.5, 3.5), between(random, 0.25, 0.5));
    glow(g, 0, 0, between(random, 0.05, 0.16) * g.canvas.width, color, strength * random());
    g.restore();
  }
  g.restore();
}

function stars(g, random, count, bottom) {
  for (let i = 0; i < count; i++) {
    // Squaring the opacity makes most stars faint and a few bright: a draw of 0.5 becomes 0.25,
    // while 0.9 still gives 0.81.
    g.fillStyle = alpha('#ffffff', between(random, 0.1, 0.9) ** 2);
    const size = between(random, 0.0008, 0.003) * g.canvas.width;
    g.fillRect(random() * g.canvas.width, random() * bottom, size, size);
  }
}

/**
 * The halo is painted before the clip so that it can spread past the disc. Everything after the
 * clip stays inside the circle.
 */
function moon(g, random, x, y, radius, color) {
  glow(g, x, y, radius * 4.5, color, 0.5);
  g.save();
  g.beginPath();
  g.arc(x, y, radius, 0, Math.PI * 2);
  g.clip();
  g.fillStyle = mix(color, '#ffffff', 0.55);
  g.fillRect(x - radius, y - radius, radius * 2, radius * 2);
  // Spot centres are drawn from the square around the disc, so some fall in its corners or reach
  // over the rim. The clip trims them to the round edge.
  for (let i = 0; i < 26; i++)
    glow(
      g,
      x + between(random, -1, 1) * radius,
      y + between(random, -1, 1) * radius,
      radius * between(random, 0.1, 0.5),
      mix(color, '#20202c', 0.5),
      0.35,
    );
  g.restore();
}

/**
 * Walks from left to right, one building per round, until the canvas width is covered. `height` is
 * the tallest a building can get, `base` the line they stand on, and `lit` the chance from 0 to 1
 * that a window is on. It starts at -10 so that no gap shows at the left edge.
 */
function towers(g, random, base, height, color, lit, light) {
  const {width} = g.canvas;
  for (let x = -10; x < width;) {
    const w = between(random, 0.05, 0.12) * width;
    const h = height * between(random, 0.35, 1);
    g.fillStyle = gradient(
      g,
      [0, base - h],
      [0, base],
      [
        [0, color],
        [1, mix(color, light, 0.35)],
      ],
    );
    g.fillRect(x, base - h, w, h + 5);
    // The mast reuses the building's gradient, so it must come before the windows change the fill.
    // It ends at 0.99 of the building's height, just under the roof line, which leaves no gap.
    if (random() < 0.3) g.fillRect(x + w * 0.46, base - h * 1.14, w * 0.05, h * 0.15);
    const cell = width * 0.0115;
    // Windows keep one cell clear of the walls, roof and ground. On a canvas 1000 wide a cell is
    // 11.5, so panes are 9.2 wide and their columns start 17.25 apart.
    for (let wx = x + cell; wx < x + w - cell; wx += cell * 1.5)
      for (let wy = base - h + cell; wy < base - cell; wy += cell * 1.9)
        if (random() < lit) {
          g.fillStyle = alpha(random() < 0.8 ? light : '#d8ecff', between(random, 0.25, 0.95));
          g.fillRect(wx, wy, cell * 0.8, cell);
        }
    // This is the loop's step. A building is at least 0.05 of the width and the gap at worst
    // -0.01, so x grows by at least 0.04 each time and the loop ends. A negative gap makes
    // neighbours overlap.
    x += w + between(random, -0.01, 0.02) * width;
  }
}

/**
 * Lays down a pointed arch as the current path and paints nothing; the caller decides whether to
 * fill it or clip to it. `x` is the centre and `base` the bottom. The sides run straight up to 0.6
 * of the height, then bend in to the tip.
 */
function arch(g, x, base, width, height) {
  g.beginPath();
  g.moveTo(x - width / 2, base);
  g.lineTo(x - width / 2, base - height * 0.6);
  g.quadraticCurveTo(x - width / 2, base - height * 0.88, x, base - height);
  g.quadraticCurveTo(x + width / 2, base - height * 0.88, x + width / 2, base - height * 0.6);
  g.lineTo(x + width / 2, base);
  g.closePath();
}

/**
 * The wide coloured glow goes first and the small pale core on top of it. The caller's blend mode
 * comes back afterwards, so flames can be mixed with ordinary shapes.
 */
function flame(g, x, y, size, color) {
  g.save();
  g.globalCompositeOperation = 'screen';
  glow(g, x, y, size * 9, color, 0.5);
  glow(g, x, y, size * 2, '#fff3d0', 0.95);
  g.restore();
}

/**
 * Hangs two rows of flames on a cord that starts at the top edge of the canvas. `size` is half the
 * width of the lower, wider row.
 */
function chandelier(g, x, y, size, color) {
  g.strokeStyle = alpha('#1a1008', 0.9);
  g.lineWidth = size * 0.03;
  g.beginPath();
  g.moveTo(x, 0);
  g.lineTo(x, y);
  g.stroke();
  for (const [ring, drop, count] of [
    [1, 0, 11],
    [0.6, -0.32, 7],
  ])
    for (let i = 0; i < count; i++) {
      // Runs from -0.5 to 0.5 across the row, which needs a count of at least 2 to avoid dividing
      // by zero. The cosine below is 0 at both ends and 1 in the middle, so the middle flame hangs
      // a quarter of `size` lower than the outer ones.
      const at = i / (count - 1) - 0.5;
      flame(
        g,
        x + at * size * 2 * ring,
        y + drop * size + Math.cos(at * Math.PI) * size * 0.25,
        size * 0.05,
        color,
      );
    }
}

/**
 * Here `x` is the left wall, not the centre. All other measures follow from `w`: walls 0.62 of it
 * high, a roof peak at 1.75 wall heights and eaves that stick out 0.08 on each side.
 */
function house(g, x, base, w, color, light) {
  const h = w * 0.62;
  g.fillStyle = color;
  g.beginPath();
  g.moveTo(x, base);
  g.lineTo(x, base - h);
  g.lineTo(x - w * 0.08, base - h);
  g.lineTo(x + w * 0.5, base - h * 1.75);
  g.lineTo(x + w * 1.08, base - h);
  g.lineTo(x + w, base - h);
  g.lineTo(x + w, base);
  g.fill();
  // The chimney still uses the wall colour. Its foot, at 1.15 wall heights, lies below the roof
  // slope at that spot, so it joins the roof without a gap.
  g.fillRect(x + w * 0.72, base - h * 1.75, w * 0.12, h * 0.6);
  for (const [wx, wy] of [
    [0.2, 0.7],
    [0.62, 0.7],
    [0.42, 1.15],
  ]) {
    // The glow sits behind the pane, centred on it: 0.07 is half the pane's width of 0.14, and
    // 0.08 is close to half its height of 0.17.
    glow(g, x + w * (wx + 0.07), base - h * wy + w * 0.08, w * 0.4, light, 0.45);
    g.fillStyle = mix(light, '#ffffff', 0.3);
    g.fillRect(x + w * wx, base - h * wy, w * 0.14, w * 0.17);
  }
}

/**
 * Draws a silhouette centred near `x`, with every offset a fraction of `size`. Walls and towers
 * share one fill colour, so their overlaps don't show.
 */
function castle(g, x, base, size, color, light) {
  g.fillStyle = color;
  // `dx` is the tower's left edge measured from the castle's centre. The pointed roof is 2.4 tower
  // widths tall and overhangs by 0.18 of the width on each side; the extra 5 pixels sink the foot
  // below the base line.
  const tower = (dx, w, h) => {
    const left = x + dx * size;
    g.fillRect(left, base - h * size, w * size, h * size + 5);
    g.beginPath();
    g.moveTo(left - w * size * 0.18, base - h * size);
    g.lineTo(left + (w * size) / 2, base - (h + w * 2.4) * size);
    g.lineTo(left + w * size * 1.18, base - h * size);
    g.fill();
  };
  g.fillRect(x - size * 0.6, base - size * 0.42, size * 1.2, size * 0.45);
  for (const [dx, w, h] of [
    [-0.72, 0.16, 0.62],
    [-0.42, 0.13, 0.9],
    [-0.14, 0.24, 1.12],
    [0.2, 0.12, 0.8],
    [0.42, 0.18, 0.68],
    [0.66, 0.11, 0.5],
  ])
    tower(dx, w, h);
  // These windows are placed by hand to land on the towers above. The one at -0.36, for example,
  // lies on the tower that spans -0.42 to -0.29. If a tower moves, its window has to move too.
  for (const [dx, h] of [
    [-0.36, 0.7],
    [-0.03, 0.86],
    [0.25, 0.6],
    [0.5, 0.5],
    [-0.65, 0.44],
  ]) {
    glow(g, x + dx * size, base - h * size, size * 0.09, light, 0.9);
    g.fillStyle = light;
    g.fillRect(x + dx * size - size * 0.01, base - h * size - size * 0.02, size * 0.02, size * 0.045);
  }
}

/**
 * Fills from `top` to the bottom edge, then scatters short bright dashes under the light at `x` to
 * make its reflection.
 */
function water(g, random, top, light, x, color) {
  const {width, height} = g.canvas;
  g.fillStyle = gradient(
    g,
    [0, top],
    [0, height],
    [
      [0, mix(color, light, 0.3)],
      [0.3, color],
      [1, '#05060a'],
    ],
  );
  g.fillRect(0, top, width, height - top);
  for (let i = 0; i < 420; i++) {
    // The power crowds dashes towards the far edge of the water: a draw of 0.5 gives a depth of
    // 0.33. Nearer dashes are spread wider and drawn longer, thicker and fainter, which gives the
    // perspective.
    const depth = random() ** 1.6;
    const y = top + depth * (height - top);
    const spread = (0.04 + depth * 0.35) * width;
    // The sum of two draws less 1 lies between -1 and 1 and favours 0, so the reflection is
    // densest right below the light and thins out to the sides.
    const at = x + (random() + random() - 1) * spread;
    g.fillStyle = alpha(mix(light, '#ffffff', 0.4), between(random, 0.05, 0.6) * (1 - depth * 0.7));
    g.fillRect(at, y, width * between(random, 0.01, 0.05) * (0.3 + depth), 1 + depth * 2.5);
  }
}

/**
 * One closed outline, mirrored left and right around `x`: out to a wing tip, back along the
 * underside, then the same on the other side. `size` is the length of one wing, so the full span
 * is twice that.
 */
const bird = (g, x, y, size, color) => {
  g.fillStyle = color;
  g.beginPath();
  g.moveTo(x, y);
  g.quadraticCurveTo(x + size * 0.4, y - size * 0.55, x + size, y - size * 0.3);
  g.quadraticCurveTo(x + size * 0.6, y - size * 0.2, x + size * 0.45, y + size * 0.12);
  g.quadraticCurveTo(x + size * 0.2, y - size * 0.02, x, y + size * 0.16);
  g.quadraticCurveTo(x - size * 0.2, y - size * 0.02, x - size * 0.45, y + size * 0.12);
  g.quadraticCurveTo(x - size * 0.6, y - size * 0.2, x - size, y - size * 0.3);
  g.quadraticCurveTo(x - size * 0.4, y - size * 0.55, x, y);
  g.fill();
};

/**
 * Paints on a separate layer of the same size and blurs it once while copying it over. With the
 * filter set on `g` itself, each shape would be blurred on its own and soft seams would show where
 * shapes meet. `paint` must draw on the context it is handed, not on `g`.
 */
const blurred = (g, radius, paint) => {
  const inner = layer(g.canvas.width, g.canvas.height);
  paint(inner);
  g.save();
  g.filter = `blur(${radius}px)`;
  g.drawImage(inner.canvas, 0, 0);
  g.restore();
};

/**
 * Each painter takes a context, a random source and a palette `p` with `top`, `mid`, `low`,
 * `light` and `accent`. It returns the light's place as fractions of width and height, not pixels.
 * Painting runs from back to front, so the order of calls is the depth order. Adding or moving a
 * random draw shifts all the draws after it and so changes the rest of the picture.
 */
export const scenery = {
  city(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.6);
    glow(g, w * 0.5, h * 0.55, w * 0.9, p.light, 0.55);
    // The far row is tinted towards the light and blurred twice as much as the near row, which is
    // darkened and stands lower. Those two differences make the distance.
    blurred(g, w * 0.006, inner =>
      towers(inner, random, h * 0.66, h * 0.42, mix(p.mid, p.light, 0.25), 0.35, p.light),
    );
    blurred(g, w * 0.003, inner =>
      towers(inner, random, h * 0.8, h * 0.5, mix(p.top, '#000000', 0.3), 0.28, p.light),
    );
    bokeh(g, random, [p.light, p.accent, '#ffffff'], 46, h * 0.5, h * 0.85, w * 0.028);
    return [0.5, 0.5];
  },
  office(g, random, p) {
    const {width: w, height: h} = g.canvas;
    // The view outside is the whole city scene; the window frame goes over it. The city's returned
    // light is dropped, as this room is lit from the upper right.
    scenery.city(g, random, p);
    g.save();
    g.filter = `blur(${w * 0.003}px)`;
    g.fillStyle = mix(p.top, '#000000', 0.55);
    for (const x of [0.02, 0.33, 0.66, 0.97]) g.fillRect(w * (x - 0.012), 0, w * 0.026, h);
    g.fillRect(0, h * 0.2, w, h * 0.012);
    g.restore();
    // Canvas angles grow clockwise from the right, so 0.5π points straight down. From a point
    // beyond the upper right corner, 0.55π to 0.8π sends the rays down and to the left into the
    // room.
    rays(g, random, w * 1.1, -h * 0.05, h * 1.1, p.light, 0.3, Math.PI * 0.55, Math.PI * 0.8);
    return [0.85, 0.2];
  },
  palace(g, random, p) {
    const {width: w, height: h} = g.canvas;
    g.fillStyle = gradient(
      g,
      [0, 0],
      [0, h],
      [
        [0, p.top],
        [0.6, p.mid],
        [1, p.top],
      ],
    );
    g.fillRect(0, 0, w, h);
    blurred(g, w * 0.004, inner => {
      for (let i = 0; i < 5; i++) {
        const x = w * (0.1 + i * 0.2);
        arch(inner, x, h * 0.72, w * 0.13, h * 0.46);
        // Changing the fill style leaves the arch path intact, so the fill below still applies to
        // it. The gradient spans 0.26 to 0.72 of the height, exactly from the arch's tip to its
        // foot.
        inner.fillStyle = gradient(
          inner,
          [0, h * 0.26],
          [0, h * 0.72],
          [
            [0, mix(p.light, '#ffffff', 0.35)],
            [1, p.low],
          ],
        );
        inner.fill();
        inner.fillStyle = mix(p.top, p.light, 0.25);
        // Windows are 0.2 of the width apart. The pillar starts at 0.085 and is 0.03 wide, so its
        // middle is at 0.1, halfway to the next window.
        inner.fillRect(x + w * 0.085, h * 0.12, w * 0.03, h * 0.62);
        inner.fillRect(x + w * 0.078, h * 0.12, w * 0.044, h * 0.014);
        inner.fillRect(x - w * 0.003, h * 0.26, w * 0.006, h * 0.46);
      }
    });
    rays(g, random, w * 0.5, h * 0.1, h * 0.9, p.light, 0.3, Math.PI * 0.2, Math.PI * 0.8);
    chandelier(g, w * 0.5, h * 0.13, w * 0.2, p.light);
    bokeh(g, random, [p.light, '#fff0c8'], 40, h * 0.45, h * 0.9, w * 0.018);
    return [0.5, 0.2];
  },
  forest(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.8);
    stars(g, random, 130, h * 0.4);
    const x = w * between(random, 0.3, 0.7);
    moon(g, random, x, h * 0.24, w * 0.17, p.light);
    clouds(g, random, p.light, h * 0.1, h * 0.42, 0.12);
    // Three rows of trees from far to near: base line, tree height, share of light in the colour,
    // and blur in pixels for a canvas 1000 wide. Nearer rows stand lower, grow taller and get
    // darker and sharper.
    for (const [base, size, share, blur] of [
      [0.62, 0.2, 0.55, 5],
      [0.7, 0.3, 0.3, 3],
      [0.82, 0.46, 0.08, 1],
    ]) {
      const color = mix(p.top, p.light, share * 0.6);
      blurred(g, (blur * w) / 1000, inner => {
        for (let i = 0; i < 26; i++)
          pine(
            inner,
            random() * w,
            h * (base + 0.05 * random()),
            h * size * between(random, 0.6, 1.15),
            color,
          );
        fillBelow(
          inner,
          [
            [0, h * base],
            [w, h * base],
          ],
          color,
        );
      });
      // Mist is laid after each row and before the next, so it veils the feet of the trees behind
      // and leaves the nearer row clear in front.
      mist(g, random, h * (base - 0.06), h * (base + 0.05), p.light, 0.5);
    }
    for (let i = 0; i < 5; i++) {
      const ex = w * between(random, 0.05, 0.95);
      const ey = h * between(random, 0.6, 0.72);
      // Pairs of small glows, 0.018 of the width apart, look like eyes between the trees.
      for (const side of [-1, 1]) glow(g, ex + side * w * 0.009, ey, w * 0.011, p.accent, 1);
    }
    // The moon's x was drawn at random, in pixels, so it is divided by the width to get back to a
    // fraction.
    return [x / w, 0.24];
  },
  castle(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.75);
    moon(g, random, w * 0.62, h * 0.25, w * 0.2, p.light);
    clouds(g, random, p.light, h * 0.05, h * 0.5, 0.2);
    blurred(g, w * 0.002, inner => {
      // This calls the drawing function declared above, not this painter: a shorthand method
      // doesn't put its own name in scope. The hill that follows has to come second, because it
      // covers the castle's foot.
      castle(inner, w * 0.45, h * 0.57, w * 0.42, mix(p.top, p.light, 0.12), p.accent);
      fillBelow(inner, ridge(random, w, h * 0.6, h * 0.1, 0.5), mix(p.top, p.light, 0.1));
    });
    for (let i = 0; i < 11; i++)
      bird(
        g,
        w * random(),
        h * between(random, 0.08, 0.4),
        w * between(random, 0.012, 0.04),
        mix(p.top, '#000000', 0.5),
      );
    mist(g, random, h * 0.52, h * 0.75, p.light, 0.6);
    return [0.62, 0.25];
  },
  sea(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.58);
    const x = w * between(random, 0.35, 0.65);
    glow(g, x, h * 0.5, w * 0.9, p.light, 0.9);
    glow(g, x, h * 0.5, w * 0.12, '#ffffff', 0.95);
    clouds(g, random, p.light, h * 0.12, h * 0.5, 0.28);
    // The water starts at 0.55 of the height, just below the glows' centre at 0.5, and paints over
    // their lower part. That makes the light seem to sit on the horizon.
    water(g, random, h * 0.55, p.light, x, mix(p.top, p.mid, 0.4));
    g.fillStyle = mix(p.top, '#000000', 0.4);
    // The lighthouse goes on the side away from the light: with the light at 0.6 of the width it
    // stands at 0.16, with the light at 0.4 it stands at 0.84.
    const lx = w * (x > w / 2 ? 0.16 : 0.84);
    fillBelow(
      g,
      [
        [lx - w * 0.25, h * 0.56],
        [lx - w * 0.08, h * 0.52],
        [lx + w * 0.07, h * 0.52],
        [lx + w * 0.2, h * 0.56],
      ]
        .map(([a, b]) => [a, b])
        .concat([
          [lx + w * 0.2, h * 0.57],
          [lx - w * 0.25, h * 0.57],
        ]),
      alpha('#000000', 0),
    );
    // The headland's curve peaks at about 0.5275 of the height, halfway between its ends at 0.565
    // and its control point at 0.49. The tower's foot at 0.53 is therefore just sunk into it.
    g.fillStyle = mix(p.top, '#000000', 0.5);
    g.beginPath();
    g.moveTo(lx - w * 0.2, h * 0.565);
    g.quadraticCurveTo(lx, h * 0.49, lx + w * 0.2, h * 0.565);
    g.fill();
    g.beginPath();
    g.moveTo(lx - w * 0.025, h * 0.53);
    g.lineTo(lx - w * 0.016, h * 0.36);
    g.lineTo(lx + w * 0.016, h * 0.36);
    g.lineTo(lx + w * 0.025, h * 0.53);
    g.fill();
    // The beam points across the picture: around angle 0, to the right, from a tower on the left,
    // and around π, to the left, from one on the right.
    rays(
      g,
      random,
      lx,
      h * 0.35,
      w * 0.9,
      mix(p.light, '#ffffff', 0.5),
      0.3,
      x > lx ? -0.15 : Math.PI - 0.15,
      x > lx ? 0.1 : Math.PI + 0.1,
    );
    flame(g, lx, h * 0.35, w * 0.012, p.light);
    for (let i = 0; i < 6; i++)
      bird(g, w * random(), h * between(random, 0.15, 0.4), w * 0.014, mix(p.top, '#000000', 0.3));
    return [x / w, 0.5];
  },
  mountains(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.62);
    const x = w * between(random, 0.25, 0.75);
    glow(g, x, h * 0.36, w * 0.8, p.light, 0.9);
    glow(g, x, h * 0.36, w * 0.09, '#ffffff', 1);
    clouds(g, random, p.light, h * 0.08, h * 0.4, 0.25);
    for (let i = 0; i < 5; i++) {
      // Moves each ridge closer to the dark `top` colour as it comes nearer: the share goes 0.12,
      // 0.32, 0.52, 0.72, 0.92. The gradient below then brightens each slope towards its foot,
      // like haze in the valley, before the next ridge covers it.
      const color = mix(mix(p.low, p.light, 0.2), p.top, (i + 0.6) / 5);
      fillBelow(
        g,
        ridge(random, w, h * (0.46 + i * 0.085), h * (0.2 - i * 0.02), 0.52),
        gradient(
          g,
          [0, h * (0.35 + i * 0.08)],
          [0, h * (0.62 + i * 0.08)],
          [
            [0, color],
            [1, mix(color, p.light, 0.45)],
          ],
        ),
      );
    }
    return [x / w, 0.36];
  },
  chapel(g, random, p) {
    const {width: w, height: h} = g.canvas;
    g.fillStyle = gradient(
      g,
      [0, 0],
      [0, h],
      [
        [0, mix(p.top, '#000000', 0.3)],
        [1, p.top],
      ],
    );
    g.fillRect(0, 0, w, h);
    blurred(g, w * 0.003, inner => {
      for (const [x, size] of [
        [0.2, 0.8],
        [0.8, 0.8],
        [0.5, 1.15],
      ]) {
        arch(inner, w * x, h * 0.66, w * 0.22 * size, h * 0.5 * size);
        // The clip must be undone after each window. Clips intersect, so a leftover one would
        // leave nothing of the next arch to paint.
        inner.save();
        inner.clip();
        const colors = [p.light, p.accent, p.low, mix(p.light, '#ffffff', 0.6), mix(p.accent, p.low, 0.5)];
        const cell = w * 0.028;
        // The grid is wider than any of the arches: it reaches 0.15 of the width to each side, and
        // the largest arch reaches 0.1265. Panes fill 0.9 of a cell across, and the gaps let the
        // dark wall through as the lines between the glass.
        for (let cx = w * (x - 0.15); cx < w * (x + 0.15); cx += cell)
          for (let cy = 0; cy < h * 0.68; cy += cell * 1.3) {
            // The 5 must match the length of `colors`; a larger number could pick an undefined
            // entry.
            inner.fillStyle = mix(colors[Math.floor(random() * 5)], '#ffffff', random() * 0.25);
            inner.fillRect(cx, cy, cell * 0.9, cell * 1.2);
          }
        inner.fillStyle = '#08060a';
        inner.fillRect(w * x - w * 0.005, 0, w * 0.01, h * 0.7);
        inner.restore();
      }
    });
    rays(g, random, w * 0.5, h * 0.16, h, p.light, 0.55, Math.PI * 0.3, Math.PI * 0.7);
    for (let i = 0; i < 18; i++)
      flame(g, w * random(), h * between(random, 0.66, 0.82), w * 0.007, '#ffb45a');
    return [0.5, 0.3];
  },
  school(g, random, p) {
    const {width: w, height: h} = g.canvas;
    g.fillStyle = gradient(
      g,
      [0, 0],
      [0, h],
      [
        [0, p.mid],
        [0.5, p.low],
        [1, p.top],
      ],
    );
    g.fillRect(0, 0, w, h);
    const cx = w * 0.5;
    const cy = h * 0.42;
    blurred(g, w * 0.004, inner => {
      for (let i = 0; i < 9; i++)
        for (const side of [-1, 1]) {
          // Perspective scale is one over distance. Panel 0 is farthest with 0.5 / 1.46, about
          // 0.34, and panel 8 nearest with 0.5 / 0.18, about 2.78, which puts its edge past the
          // canvas. Counting up therefore paints from back to front. `far` lies 0.8 of a step
          // deeper, leaving a 0.2 gap between panels.
          const near = 0.5 / (0.18 + (8 - i) * 0.16);
          const far = 0.5 / (0.18 + (8.8 - i) * 0.16);
          const at = (k, y) => [cx + side * w * k * 0.36, cy + y * k * h * 0.3];
          inner.fillStyle = mix(mix(p.accent, p.top, 0.35 + 0.1 * (i % 2)), p.light, 0.5 - i * 0.05);
          inner.beginPath();
          for (const [k, y] of [
            [far, -0.8],
            [near, -0.8],
            [near, 1],
            [far, 1],
          ])
            inner.lineTo(...at(k, y));
          inner.fill();
        }
      glow(inner, cx, cy, w * 0.45, p.light, 1);
      glow(inner, cx, cy, w * 0.2, '#ffffff', 1);
    });
    rays(g, random, cx, cy, h * 0.9, p.light, 0.4, 0, Math.PI * 2);
    bokeh(g, random, [p.light, '#ffffff'], 24, 0, h * 0.9, w * 0.02);
    return [0.5, 0.42];
  },
  neon(g, random, p) {
    const {width: w, height: h} = g.canvas;
    g.fillStyle = gradient(
      g,
      [0, 0],
      [0, h],
      [
        [0, p.top],
        [0.5, p.mid],
        [1, '#040308'],
      ],
    );
    g.fillRect(0, 0, w, h);
    g.save();
    g.globalCompositeOperation = 'screen';
    const signs = [
      'HOTEL',
      'Noodles',
      'BAR',
      'Karaoke',
      '24H',
      'Open late',
      'CASINO',
      'Paradise',
      'CLUB',
      'Lucky',
    ];
    for (let i = 0; i < 9; i++) {
      const color = [p.light, p.accent, mix(p.low, '#ffffff', 0.2)][i % 3];
      const word = signs[Math.floor(random() * signs.length)];
      const size = w * between(random, 0.05, 0.12);
      g.save();
      // Even signs go to the left edge and odd ones to the right, which keeps the middle free for
      // the people. Each sign sits 0.062 of the height below the one before.
      g.translate(w * (i % 2 ? between(random, 0.72, 1) : between(random, 0, 0.28)), h * (0.07 + 0.062 * i));
      g.rotate(random() < 0.3 ? -Math.PI / 2 : between(random, -0.05, 0.05));
      g.textAlign = 'center';
      // A word that equals its own upper case, such as "24H", gets the first typeface, and mixed
      // case such as "Noodles" the second. Both fonts must be loaded by now, or the canvas falls
      // back to another. The font has to be set before measureText, which uses it.
      g.font = `${size}px "${word === word.toUpperCase() ? 'monoton' : 'pacifico'}"`;
      const reach = g.measureText(word).width / 2 + size * 0.4;
      // Three passes make the tube: a wide haze, a tight halo, then an almost sharp and paler line
      // on top. The blur scales with the letters.
      for (const [blur, strength] of [
        [0.5, 0.9],
        [0.14, 1],
        [0.02, 1],
      ]) {
        g.filter = `blur(${size * blur}px)`;
        g.fillStyle = g.strokeStyle = alpha(blur < 0.1 ? mix(color, '#ffffff', 0.55) : color, strength);
        g.fillText(word, 0, 0);
        g.lineWidth = size * 0.05;
        if (i % 3 === 0) g.strokeRect(-reach, -size * 1.2, reach * 2, size * 1.75);
      }
      g.restore();
    }
    g.restore();
    bokeh(g, random, [p.light, p.accent, p.low], 70, h * 0.3, h * 0.85, w * 0.03);
    return [0.2, 0.3];
  },
  village(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.7);
    stars(g, random, 160, h * 0.5);
    // The moon and snow use fixed pale blues, since `p.light` is kept for the windows. The
    // returned light points at the houses and not at the moon.
    moon(g, random, w * 0.75, h * 0.16, w * 0.06, '#dfe8ff');
    fillBelow(g, ridge(random, w, h * 0.5, h * 0.16, 0.5), mix(p.mid, '#dfe8ff', 0.25));
    // Each row is a hill with its houses and trees, and the next hill overlaps it. From row to row
    // the houses grow from 0.09 to 0.16 of the width and from 4 to 6 in number. They sit slightly
    // below the base line so that uneven ground leaves no gap beneath.
    for (let row = 0; row < 3; row++) {
      const base = h * (0.56 + row * 0.08);
      fillBelow(g, ridge(random, w, base, h * 0.03, 0.4), mix(mix(p.low, '#eaf1ff', 0.4), p.top, row * 0.22));
      for (let i = 0; i < 4 + row; i++)
        house(
          g,
          w * random(),
          base + h * 0.02,
          w * (0.09 + row * 0.035),
          mix(p.top, '#000000', 0.1 + row * 0.15),
          p.light,
        );
      for (let i = 0; i < 5; i++)
        pine(g, w * random(), base + h * 0.03, h * (0.08 + row * 0.04), mix(p.top, '#000000', 0.3));
    }
    mist(g, random, h * 0.5, h * 0.7, '#dfe8ff', 0.4);
    return [0.5, 0.6];
  },
  desert(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.6);
    const x = w * between(random, 0.3, 0.7);
    glow(g, x, h * 0.4, w, p.light, 0.9);
    g.fillStyle = mix(p.light, '#ffffff', 0.55);
    g.beginPath();
    // An end angle of 7 is more than a full turn of about 6.28, and arc draws that as a complete
    // circle.
    g.arc(x, h * 0.4, w * 0.16, 0, 7);
    g.fill();
    for (let i = 0; i < 5; i++) {
      const base = h * (0.5 + i * 0.085);
      const line = ridge(random, w, base, h * 0.07, 0.3);
      fillBelow(
        g,
        line,
        gradient(
          g,
          [0, base - h * 0.05],
          [0, base + h * 0.14],
          [
            [0, mix(p.light, p.low, 0.3 + i * 0.12)],
            [0.4, mix(p.low, p.top, i * 0.2)],
            [1, p.top],
          ],
        ),
      );
    }
    return [x / w, 0.4];
  },
  stage(g, random, p) {
    const {width: w, height: h} = g.canvas;
    g.fillStyle = p.top;
    g.fillRect(0, 0, w, h);
    for (let i = 0; i < 26; i++) {
      const x = (i / 26) * w;
      g.fillStyle = gradient(
        g,
        [x, 0],
        [x + w / 26, 0],
        [
          [0, mix(p.mid, '#000000', 0.55)],
          [0.45, mix(p.low, p.light, 0.1)],
          [1, mix(p.mid, '#000000', 0.6)],
        ],
      );
      // The extra pixel overlaps the next fold and hides the hairline seams that fractional widths
      // would leave.
      g.fillRect(x, 0, w / 26 + 1, h);
    }
    g.fillStyle = gradient(
      g,
      [0, 0],
      [0, h],
      [
        [0, alpha('#000000', 0.5)],
        [0.4, alpha('#000000', 0)],
        [1, alpha('#000000', 0.7)],
      ],
    );
    g.fillRect(0, 0, w, h);
    // The outer lamps lean inwards. At 0.12 the fan is turned by -0.076π, so its middle is 0.424π,
    // down and to the right; at 0.88 it is turned the other way, and the lamp at 0.5 points
    // straight down.
    for (const x of [0.12, 0.88, 0.5])
      rays(
        g,
        random,
        w * x,
        -h * 0.05,
        h,
        mix(p.light, '#ffffff', 0.3),
        0.5,
        Math.PI * (0.38 + (0.5 - x) * -0.2),
        Math.PI * (0.62 + (0.5 - x) * -0.2),
      );
    glow(g, w * 0.5, h * 0.45, w * 0.7, p.light, 0.5);
    return [0.5, 0.1];
  },
  garden(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.85);
    glow(g, w * 0.5, h * 0.4, w * 0.8, p.light, 0.6);
    blurred(g, w * 0.01, inner => {
      for (let i = 0; i < 260; i++) {
        const x = random() * w;
        const y = random() * h * 0.85;
        const edge = Math.abs(x / w - 0.5) * 2;
        // Thins the leaves towards the middle to leave an opening. `edge` is 0 at the centre and 1
        // at the sides: a quarter of the way in it is 0.5, so about 60% are kept, and from about
        // 0.83 outwards all of them are.
        if (random() > edge * 1.2) continue;
        inner.fillStyle = mix(mix(p.top, p.accent, random() * 0.8), p.light, random() * 0.3);
        inner.beginPath();
        inner.ellipse(
          x,
          y,
          w * between(random, 0.01, 0.05),
          w * between(random, 0.008, 0.02),
          random() * 3,
          0,
          7,
        );
        inner.fill();
      }
    });
    for (let i = 0; i < 13; i++) {
      const x = w * ((i + 0.5) / 13);
      // Half a sine wave makes the string of lights sag: the ends hang at 0.12 of the height and
      // the middle at 0.22, plus a little random wobble.
      const y = h * (0.12 + 0.1 * Math.sin((i / 12) * Math.PI) + 0.03 * random());
      flame(g, x, y, w * 0.012, p.light);
    }
    bokeh(g, random, [p.light, p.accent, '#ffffff'], 50, 0, h * 0.9, w * 0.022);
    return [0.5, 0.35];
  },
  manor(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.7);
    moon(g, random, w * 0.3, h * 0.2, w * 0.11, p.light);
    clouds(g, random, p.light, h * 0.05, h * 0.45, 0.2);
    house(g, w * 0.3, h * 0.62, w * 0.44, mix(p.top, '#000000', 0.4), p.accent);
    g.strokeStyle = mix(p.top, '#000000', 0.6);
    // Draws one limb and then calls itself for two thinner ones, one turned to each side. Lengths
    // shrink to at most 0.82 each time, so the cutoff is reached and the recursion ends. Every
    // extra level doubles the strokes, so a smaller cutoff or slower shrinking quickly gets
    // costly.
    const branch = (x, y, length, angle, width) => {
      if (length < w * 0.012) return;
      const x2 = x + Math.cos(angle) * length;
      const y2 = y + Math.sin(angle) * length;
      g.lineWidth = width;
      g.beginPath();
      g.moveTo(x, y);
      g.lineTo(x2, y2);
      g.stroke();
      for (const turn of [between(random, -0.6, -0.15), between(random, 0.15, 0.6)])
        branch(x2, y2, length * between(random, 0.65, 0.82), angle + turn, width * 0.68);
    };
    // An angle of -π/2 points up, as y grows downwards. The small offsets lean both trees towards
    // the middle. The ground is filled after them, to cover the feet of the trunks.
    branch(w * 0.06, h * 0.68, h * 0.12, -Math.PI / 2 + 0.12, w * 0.03);
    branch(w * 0.95, h * 0.7, h * 0.13, -Math.PI / 2 - 0.14, w * 0.032);
    fillBelow(g, ridge(random, w, h * 0.63, h * 0.03, 0.4), mix(p.top, '#000000', 0.45));
    for (let i = 0; i < 9; i++)
      bird(g, w * random(), h * between(random, 0.08, 0.4), w * between(random, 0.01, 0.03), '#050408');
    mist(g, random, h * 0.55, h * 0.75, p.light, 0.7);
    return [0.3, 0.2];
  },
  road(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 0.5);
    const horizon = h * 0.46;
    glow(g, w * 0.5, horizon, w * 0.8, p.light, 0.9);
    fillBelow(g, ridge(random, w, horizon, h * 0.06, 0.5), mix(p.top, p.mid, 0.3));
    g.fillStyle = gradient(
      g,
      [0, horizon],
      [0, h],
      [
        [0, mix(p.mid, p.light, 0.5)],
        [0.3, mix(p.top, '#111111', 0.5)],
        [1, '#050508'],
      ],
    );
    g.beginPath();
    g.moveTo(w * 0.49, horizon);
    g.lineTo(w * 0.51, horizon);
    g.lineTo(w * 1.3, h);
    g.lineTo(-w * 0.3, h);
    g.fill();
    for (let i = 1; i < 12; i++) {
      // Again one over distance: k grows from about 0.09 at the first dash to 0.625 at the last.
      // The dash's place and size and the lamps' distance from the middle all scale with it, so
      // they spread from the horizon towards the viewer.
      const k = 1 / (12.6 - i);
      const next = 1 / (12.2 - i);
      g.fillStyle = alpha(mix(p.light, '#ffffff', 0.5), 0.9);
      g.fillRect(
        w * 0.5 - w * 0.02 * k * 3,
        horizon + h * 0.6 * k,
        w * 0.04 * k * 3,
        h * 0.6 * (next - k) * 2,
      );
      for (const side of [-1, 1])
        flame(
          g,
          w * 0.5 + side * w * 0.85 * k * 1.6,
          horizon - h * 0.5 * k * 1.2,
          w * 0.03 * k,
          side > 0 ? p.light : p.accent,
        );
    }
    return [0.5, 0.46];
  },
  space(g, random, p) {
    const {width: w, height: h} = g.canvas;
    sky(g, p, 1);
    clouds(g, random, p.accent, 0, h * 0.8, 0.25);
    clouds(g, random, p.light, 0, h * 0.7, 0.15);
    stars(g, random, 500, h);
    for (const [x, y, r, color] of [
      [0.7, 0.24, 0.2, p.light],
      [0.2, 0.12, 0.07, p.accent],
    ]) {
      glow(g, w * x, h * y, w * r * 1.8, color, 0.6);
      // The inner circle is shifted up and to the left by 0.4 of the radius, which puts the
      // highlight there and makes the disc look round. Radii use the width alone, so planets stay
      // circular on any canvas shape.
      const fill = g.createRadialGradient(w * (x - r * 0.4), h * y - w * r * 0.4, 0, w * x, h * y, w * r);
      fill.addColorStop(0, mix(color, '#ffffff', 0.6));
      fill.addColorStop(0.6, mix(color, p.top, 0.4));
      fill.addColorStop(1, p.top);
      g.fillStyle = fill;
      g.beginPath();
      g.arc(w * x, h * y, w * r, 0, 7);
      g.fill();
    }
    fillBelow(g, ridge(random, w, h * 0.72, h * 0.12, 0.5), mix(p.mid, p.light, 0.25));
    return [0.7, 0.24];
  },
};
