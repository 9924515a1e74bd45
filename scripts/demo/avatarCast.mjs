// Who is on the profile pictures. Coordinates are around the middle of the face, whose half width is 12.
const skins = {
  porcelain: '#ffe0cf',
  fair: '#fbcfb0',
  olive: '#e6ad82',
  tan: '#c98a5e',
  brown: '#9a5f3c',
  deep: '#6f422c',
};

/** Hair, beards and hats that several wear. */
function salon({path, stroke, shade}) {
  const shine = (d, color) => stroke(d, shade(color, 1.35), 1, 'opacity="0.7"');
  return {
    long: color => ({
      back: path(
        'M-15.5 -4 Q-17 -19 0 -19.4 Q17 -19 15.5 -4 Q15 12 19 26 L8 25 L-8 25 L-19 26 Q-15 12 -15.5 -4Z',
        shade(color, 0.8),
      ),
      hair:
        path(
          'M-13.6 4 Q-16.6 -19 0 -19 Q16.6 -19 13.6 4 Q12.6 -5 6.6 -10.6 Q-2 -6 -10.4 -7.4 Q-13 -3 -13.6 4Z',
          color,
        ) + shine('M-8 -14.4 Q-3 -17 4 -15.8', color),
    }),
    bob: color => ({
      back: path(
        'M-16 10 Q-19 -20 0 -20 Q19 -20 16 10 Q14 14 9 13 L-9 13 Q-14 14 -16 10Z',
        shade(color, 0.8),
      ),
      hair:
        path(
          'M-15.4 9 Q-18 -19.6 0 -19.6 Q18 -19.6 15.4 9 Q12.4 8 12.2 -5.6 Q0 -8.8 -12.2 -5.6 Q-12.4 8 -15.4 9Z',
          color,
        ) + shine('M-9 -13.6 Q-3 -16.4 6 -15', color),
    }),
    waves: color => ({
      back: path(
        'M-14 -8 Q-22 -4 -18 4 Q-23 10 -18 16 Q-20 23 -12 25 L12 25 Q20 23 18 16 Q23 10 18 4 Q22 -4 14 -8Z',
        shade(color, 0.82),
      ),
      hair:
        path(
          'M-13.4 1 Q-18 -4 -14.4 -10 Q-13 -20 -3 -18.8 Q3 -22.4 9 -17.6 Q17 -15 14.6 -7 Q17 -3 13.4 1 Q12.4 -7 4 -11 Q-3 -5 -11.4 -6 Q-12.8 -3 -13.4 1Z',
          color,
        ) + shine('M-9 -13 Q-6 -16.6 -1 -16', color),
    }),
    cloud: color => ({
      back: [
        [-13, -6, 9],
        [13, -6, 9],
        [-9, -15, 9],
        [9, -15, 9],
        [0, -18, 9.4],
        [-16, 4, 7],
        [16, 4, 7],
      ]
        .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`)
        .join(''),
      hair:
        path('M-12.8 0 Q-15 -14 0 -15.4 Q15 -14 12.8 0 Q11 -8.8 0 -9.4 Q-11 -8.8 -12.8 0Z', color) +
        shine('M-13 -17 Q-8 -23 -1 -23.6', color),
    }),
    bun: color => ({
      back: `<circle cx="0" cy="-21" r="6.6" fill="${shade(color, 0.88)}"/>`,
      hair:
        path('M-13 1 Q-15.6 -18 0 -18.2 Q15.6 -18 13 1 Q11.8 -8 0 -11.6 Q-11.8 -8 -13 1Z', color) +
        shine('M-8 -13.8 Q-3 -16 3 -15.6', color),
    }),
    short: color => ({
      hair:
        path(
          'M-13.2 0 Q-15.4 -12 -9 -16.4 Q0 -22 9.6 -16.6 Q15.4 -12 13.2 0 L11.8 -1.6 Q11.6 -8 8 -10.6 Q0 -7.4 -8.6 -10 Q-11.8 -7 -11.8 -1.6Z',
          color,
        ) + shine('M-7 -14.6 Q0 -18 6 -15.6', color),
    }),
    quiff: color => ({
      hair:
        path(
          'M-13.2 0 Q-14.6 -10 -11 -14 Q-10 -23 2 -22.4 Q12.6 -22 12 -14.4 Q14.6 -9 13.2 0 L11.8 -2 Q11.4 -8.6 8.4 -10.8 Q-1 -10 -8.6 -12 Q-11.6 -7 -11.8 -2Z',
          color,
        ) + shine('M-7 -16.6 Q-2 -20.4 5 -19.4', color),
    }),
    curls: color => ({
      hair:
        [
          [-11, -8, 4.6],
          [-8, -13, 5],
          [-2, -16, 5.4],
          [5, -15, 5.4],
          [10, -11, 5],
          [12, -5, 3.4],
          [-12.6, -3, 3],
        ]
          .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`)
          .join('') + shine('M-5 -18.6 Q-1 -20.4 3 -18.8', color),
    }),
    beard: color =>
      path(
        'M-12.2 2 Q-12.4 14 -5 18 Q0 20.4 5 18 Q12.4 14 12.2 2 Q10 7.4 5.4 6.4 Q0 5 -5.4 6.4 Q-10 7.4 -12.2 2Z M-4.2 8.6 Q0 12.6 4.2 8.6 Q0 7.6 -4.2 8.6Z',
        color,
        'fill-rule="evenodd"',
      ),
    moustache: color =>
      path(
        'M0 6.4 Q-3 5 -5.4 7.6 Q-7.4 9.2 -8.6 7.8 Q-7.6 11 -4 10 Q-1.4 9.4 0 7.8 Q1.4 9.4 4 10 Q7.6 11 8.6 7.8 Q7.4 9.2 5.4 7.6 Q3 5 0 6.4Z',
        color,
      ),
    crown: (y = -15) =>
      path(
        `M-11 ${y} L-13 ${y - 10.6} L-6.6 ${y - 5.6} L0 ${y - 13} L6.6 ${y - 5.6} L13 ${y - 10.6} L11 ${y} Q0 ${y + 3} -11 ${y}Z`,
        '#ffc93c',
      ) +
      stroke(`M-11 ${y} Q0 ${y + 3} 11 ${y}`, '#d98a1a', 1.4) +
      [
        [-13, -10.6],
        [0, -13],
        [13, -10.6],
      ]
        .map(([x, up]) => `<circle cx="${x}" cy="${y + up}" r="1.5" fill="#ff5d73"/>`)
        .join('') +
      `<circle cx="0" cy="${y - 3}" r="1.7" fill="#56c8ff"/>`,
    shades: (color, glass = '#1a1420') =>
      stroke('M-11.8 -0.6 L11.8 -0.6', color, 1.2) +
      path(
        'M-10.6 -2 H-1.6 Q-1.4 4.6 -6 4.6 Q-10.8 4.6 -10.6 -2Z M10.6 -2 H1.6 Q1.4 4.6 6 4.6 Q10.8 4.6 10.6 -2Z',
        glass,
      ) +
      stroke('M-8.8 0.2 L-6.6 -0.6 M3.6 0.2 L5.8 -0.6', '#ffffff', 1, 'opacity="0.8"'),
    glasses: color =>
      `<g fill="#ffffff" fill-opacity="0.22" stroke="${color}" stroke-width="1.1"><circle cx="-5.7" cy="0.6" r="4.3"/><circle cx="5.7" cy="0.6" r="4.3"/></g>` +
      stroke('M-1.4 0.2 Q0 -0.8 1.4 0.2', color, 1.1),
    brim: (color, band, y = -10) =>
      path(
        `M-10.6 ${y} Q-11 ${y - 14} -4 ${y - 12.6} Q0 ${y - 10.6} 4 ${y - 12.6} Q11 ${y - 14} 10.6 ${y}Z`,
        color,
      ) +
      path(`M-10.8 ${y - 3.4} Q0 ${y - 0.6} 10.8 ${y - 3.4} L10.8 ${y + 0.4} L-10.8 ${y + 0.4}Z`, band) +
      path(
        `M-20 ${y + 0.4} Q-12 ${y - 2} 0 ${y - 0.6} Q12 ${y - 2} 20 ${y + 0.4} Q12 ${y + 4.4} 0 ${y + 3.8} Q-12 ${y + 4.4} -20 ${y + 0.4}Z`,
        shade(color, 0.85),
      ),
  };
}

const dots = (color, points, r = 0.7) =>
  points.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`).join('');
const night = [
  [-24, -18],
  [-18, -27],
  [24, -14],
  [17, -27],
  [28, -2],
  [-29, -4],
  [-8, -31],
  [8, -30],
];

/** `vip`: the leads of the great genres. `women`: at the cinema. `man`: on the way to the ends of the earth. */
export function characters(drawing) {
  const {path, stroke} = drawing;
  const s = salon(drawing);
  const moon = `<circle cx="17" cy="-17" r="9" fill="#fff3c4"/>${dots('#ffffff', night)}`;
  const beam = path('M-40 -40 L-10 -40 L40 30 L40 50Z', '#ffffff', 'opacity="0.13"');
  const vip = [
    {
      ground: ['#ff8f6b', '#8c1d4a'],
      skin: skins.fair,
      top: '#7a1230',
      neckline: 'deep',
      ...s.waves('#5c2a1c'),
      front: s.crown(),
      eyes: 'lashes',
      mouth: 'lips',
    },
    {
      ground: ['#7b3fa8', '#1c0f38'],
      place: moon,
      skin: '#efe4ea',
      top: '#17111f',
      neckline: 'shirt',
      back: path('M-20 30 L-19 8 L-9 18 L9 18 L19 8 L20 30Z', '#a3122c'),
      hair: path(
        'M-13.2 1 Q-16 -19 0 -19 Q16 -19 13.2 1 Q12.4 -7 7.6 -11 L0 -4.6 L-7.6 -11 Q-12.4 -7 -13.2 1Z',
        '#191421',
      ),
      eyes: 'sly',
      mouth: 'fangs',
      ink: '#54101f',
      brows: '#191421',
      blush: '#b36a8c',
    },
    {
      ground: ['#8fb6ff', '#1d2f6b'],
      place: moon,
      skin: skins.olive,
      top: '#4a3a34',
      neckline: 'round',
      ...s.quiff('#6b4a34'),
      front:
        path('M-13 -9 L-17 -22 L-5.6 -15.6Z M13 -9 L17 -22 L5.6 -15.6Z', '#6b4a34') +
        path('M-12.4 -11.6 L-14.8 -18.4 L-8 -14.6Z M12.4 -11.6 L14.8 -18.4 L8 -14.6Z', '#e9a79a') +
        s.beard('#6b4a34'),
      eyes: 'open',
      mouth: 'fangs',
      ink: '#7a4a0c',
    },
    {
      ground: ['#ffe08a', '#c98512'],
      skin: skins.fair,
      top: '#1d2438',
      neckline: 'shirt',
      ...s.quiff('#2a2430'),
      front: s.shades('#1a1420') + path('M-1.6 20.6 L1.6 20.6 L2.6 30 L0 33 L-2.6 30Z', '#c2203c'),
      eyes: 'none',
      mouth: 'smirk',
    },
    {
      ground: ['#e8556a', '#4a0d22'],
      skin: skins.olive,
      top: '#23202c',
      neckline: 'shirt',
      ...s.short('#1c1820'),
      front:
        s.brim('#2c2836', '#c2203c') +
        path('M-3 21 L0 23 L3 21 L3 25.4 L0 23.6 L-3 25.4Z', '#111018') +
        s.moustache('#1c1820'),
      eyes: 'sly',
      mouth: 'calm',
    },
    {
      ground: ['#9af0d0', '#0f6a6a'],
      skin: skins.porcelain,
      top: '#2f8f8a',
      neckline: 'deep',
      ...s.long('#e2552c'),
      front:
        path('M-14 -11 Q0 -6.4 14 -11 L18 -9 Q0 -1.8 -18 -9Z', '#33264d') +
        path(
          'M-11.8 -11.4 Q0 -7 11.8 -11.4 Q7 -20 6.4 -26 Q5 -32 -1 -32 Q1.6 -27 -4 -21 Q-9 -16 -11.8 -11.4Z',
          '#4a3870',
        ) +
        stroke('M-11 -13 Q0 -8.8 11 -13', '#ffc93c', 1.6),
      eyes: 'wink',
      mouth: 'smile',
    },
    {
      ground: ['#ffd1e3', '#d3558c'],
      skin: skins.brown,
      top: '#ffffff',
      neckline: 'deep',
      ...s.cloud('#2c1a1a'),
      front:
        path('M-11.4 -12 Q0 -18 11.4 -12 Q0 -14.6 -11.4 -12Z', '#f4f0ff') +
        dots(
          '#ffffff',
          [
            [-9, -13.6],
            [-4.6, -15.4],
            [0, -16],
            [4.6, -15.4],
            [9, -13.6],
          ],
          1.9,
        ) +
        dots(
          '#ffd1e3',
          [
            [-9, -13.6],
            [-4.6, -15.4],
            [0, -16],
            [4.6, -15.4],
            [9, -13.6],
          ],
          0.8,
        ),
      eyes: 'happy',
      mouth: 'laugh',
    },
    {
      ground: ['#a7c4d8', '#2e4559'],
      place: stroke(
        'M-30 -30 L-34 -18 M-18 -36 L-22 -24 M22 -34 L18 -22 M32 -22 L28 -10 M-28 -4 L-32 8',
        '#ffffff',
        0.9,
        'opacity="0.5"',
      ),
      skin: skins.deep,
      top: '#b98a4e',
      neckline: 'shirt',
      ...s.short('#17100f'),
      front:
        s.brim('#a77a42', '#5c3a1c') +
        path('M-24 44 L-17 20 L-8 19 L-3 31Z M24 44 L17 20 L8 19 L3 31Z', '#cf9f60'),
      eyes: 'sly',
      mouth: 'smirk',
    },
    {
      ground: ['#ffb35c', '#b8321e'],
      skin: skins.tan,
      top: '#f2ead8',
      neckline: 'deep',
      ...s.waves('#1d1618'),
      front:
        path('M-14 -5.6 Q-13.4 -18.6 0 -19 Q13.4 -18.6 14 -5.6 Q0 -12 -14 -5.6Z', '#d12b3c') +
        dots(
          '#ffffff',
          [
            [-7, -12],
            [0, -15],
            [7, -12],
            [-3.6, -17],
            [3.6, -17],
          ],
          1,
        ) +
        path('M-13.6 -6.6 L-20 -2 L-17 -9Z', '#d12b3c') +
        path('M2 -2.4 Q10 -3.4 10 0.6 Q9 5 5.6 4.8 Q2 4.4 2 -2.4Z', '#17131a') +
        stroke('M-12 -6.6 L12.4 -1.6', '#17131a', 1),
      eyes: 'open',
      mouth: 'smirk',
    },
    {
      ground: ['#cfe4ff', '#5a79b8'],
      skin: skins.fair,
      top: '#8fa3bd',
      neckline: 'high',
      hair:
        path(
          'M-14.6 15 Q-17.6 -19 0 -19.4 Q17.6 -19 14.6 15 L9.6 17 Q12.4 6 11.6 -4.6 L1.8 -6 L1.8 7 L-1.8 7 L-1.8 -6 L-11.6 -4.6 Q-12.4 6 -9.6 17Z',
          '#b4c3d6',
        ) +
        stroke('M0 -19 L0 -7', '#e8f0fa', 1.6) +
        path('M0 -18 Q-2 -29 -14 -26 Q-8 -23.6 -8.6 -19 Q-5 -21 0 -18Z', '#e3364e') +
        dots(
          '#71859f',
          [
            [-13, 6],
            [13, 6],
            [-12.4, 11],
            [12.4, 11],
            [-12, -8],
            [12, -8],
          ],
          0.9,
        ),
      eyes: 'open',
      mouth: 'smile',
    },
    {
      ground: ['#ffe9b0', '#e08a3c'],
      skin: skins.porcelain,
      top: '#151218',
      neckline: 'deep',
      ...s.bob('#f2d16b'),
      front:
        dots(
          '#ffffff',
          [
            [-6.4, 20.4],
            [-3.4, 22.8],
            [0, 23.8],
            [3.4, 22.8],
            [6.4, 20.4],
          ],
          1.5,
        ) + dots('#6b2a2a', [[5.4, 7.4]], 0.7),
      eyes: 'lashes',
      mouth: 'lips',
      lips: '#c4122f',
    },
    {
      ground: ['#b9a6ff', '#3a2a86'],
      place: dots('#ffffff', night),
      skin: skins.tan,
      top: '#f4f4fa',
      neckline: 'high',
      ...s.short('#2a1c1c'),
      front:
        `<circle cx="0" cy="-1" r="18.6" fill="#cfe8ff" fill-opacity="0.16" stroke="#ffffff" stroke-width="2.6"/>` +
        stroke('M-12 -9 Q-8 -14.6 -2 -15.4', '#ffffff', 1.8, 'opacity="0.85"') +
        path('M-20.6 -3 H-17.4 V5 H-20.6Z M20.6 -3 H17.4 V5 H20.6Z', '#ff7a59'),
      eyes: 'happy',
      mouth: 'smile',
    },
    {
      ground: ['#8ef0ff', '#1666a8'],
      skin: skins.brown,
      top: '#0f3a6e',
      neckline: 'high',
      back: path('M-24 44 Q-26 16 -10 14 L10 14 Q26 16 24 44Z', '#ffc93c'),
      ...s.curls('#241416'),
      front: path(
        'M-13 -4.4 Q-6 -5.6 0 -3 Q6 -5.6 13 -4.4 Q13.4 4.6 6.4 4.8 Q2 4.6 0 2 Q-2 4.6 -6.4 4.8 Q-13.4 4.6 -13 -4.4Z M-8 0.4 Q-5.6 -2 -3.2 0.6 Q-5.6 2.8 -8 0.4Z M8 0.4 Q5.6 -2 3.2 0.6 Q5.6 2.8 8 0.4Z',
        '#ff4d6d',
        'fill-rule="evenodd"',
      ),
      eyes: 'open',
      mouth: 'smile',
    },
  ];
  const screen3d =
    path('M-11.4 -2.6 H11.4 V4 H1.6 L0 2.4 L-1.6 4 H-11.4Z', '#ffffff') +
    path('M-10 -1.4 H-1.4 V2.8 H-10Z', '#ff3b4e') +
    path('M10 -1.4 H1.4 V2.8 H10Z', '#24b8ff');
  const popcorn =
    path('M8 20 L22 18.6 L20 34 L11 35Z', '#ffffff') +
    path('M10.6 19.7 L13.4 19.4 L14 34.6 L12 34.8Z M16.4 19.1 L19.2 18.8 L18 34.2 L16 34.4Z', '#e8354a') +
    dots(
      '#ffe9a0',
      [
        [9.6, 18],
        [13, 16.4],
        [17, 16.6],
        [20.6, 17],
        [15, 14.4],
        [18.6, 14],
      ],
      2.3,
    ) +
    dots(
      '#ffd35c',
      [
        [12, 18],
        [16, 18],
        [19, 15.6],
      ],
      1,
    );
  const women = [
    {
      ground: ['#ffd58a', '#f0743c'],
      place: beam,
      skin: skins.fair,
      top: '#2b3f78',
      ...s.bun('#8a4a24'),
      front: screen3d,
      eyes: 'none',
      mouth: 'laugh',
    },
    {
      ground: ['#ffa9c0', '#c43a78'],
      place: beam,
      skin: skins.deep,
      top: '#ffd23f',
      ...s.cloud('#1c1212'),
      front: popcorn,
      eyes: 'happy',
      mouth: 'laugh',
    },
    {
      ground: ['#b8f0e0', '#2a9c98'],
      place: beam,
      skin: skins.porcelain,
      top: '#e4572e',
      ...s.bob('#1d1a26'),
      front: s.glasses('#c8322f'),
      eyes: 'open',
      mouth: 'smile',
    },
    {
      ground: ['#d9c2ff', '#7347c4'],
      place: beam,
      skin: skins.olive,
      top: '#3a1d5c',
      neckline: 'deep',
      ...s.long('#2c1a18'),
      front:
        path('M-14.6 -8 Q-6 -13.6 0 -12.4 Q8 -14 15 -17 Q13 -24 2 -23.4 Q-13 -23 -14.6 -8Z', '#e8354a') +
        `<circle cx="1" cy="-23.6" r="1.7" fill="#b51f36"/>`,
      eyes: 'wink',
      mouth: 'lips',
    },
    {
      ground: ['#a9dcff', '#2f74c9'],
      place: beam,
      skin: skins.brown,
      top: '#f7f2ea',
      ...s.waves('#3a1f16'),
      front:
        stroke('M-14.6 0 Q-16 -20.4 0 -20.8 Q16 -20.4 14.6 0', '#ffffff', 2.4) +
        path('M-17.4 -3 H-12.4 V6 H-17.4Z M17.4 -3 H12.4 V6 H17.4Z', '#ff5d73'),
      eyes: 'happy',
      mouth: 'smile',
    },
    {
      ground: ['#ffe58f', '#d99a1c'],
      place: beam,
      skin: skins.fair,
      top: '#1f6e5c',
      neckline: 'deep',
      ...s.long('#d8482a'),
      front: `<g transform="rotate(14 12 -14)">${path('M5 -18 H20 V-11 H5Z', '#fff6dc')}${dots(
        '#d99a1c',
        [
          [5, -14.5],
          [20, -14.5],
        ],
        1.5,
      )}${path('M12.5 -17.2 L13.3 -15.3 L15.3 -15.2 L13.7 -13.9 L14.3 -12 L12.5 -13.1 L10.7 -12 L11.3 -13.9 L9.7 -15.2 L11.7 -15.3Z', '#e8354a')}</g>`,
      eyes: 'lashes',
      mouth: 'smile',
    },
  ];
  const hills = (far, near) =>
    path('M-40 14 L-22 -10 L-8 8 L8 -16 L26 8 L40 -2 V40 H-40Z', far) +
    path('M-40 22 Q-16 8 6 20 Q24 12 40 20 V40 H-40Z', near);
  const man = [
    {
      ground: ['#ffe7b0', '#e6a04a'],
      place: hills('#d98a44', '#b9662c'),
      skin: skins.fair,
      top: '#b5905a',
      neckline: 'shirt',
      ...s.short('#5c3a22'),
      front:
        path('M-13 -9 Q-13.4 -23.4 0 -23.8 Q13.4 -23.4 13 -9Z', '#e9d6a8') +
        path('M-19 -8 Q0 -14.6 19 -8 Q0 -4.6 -19 -8Z', '#d8c08a') +
        stroke('M-12.8 -12.4 Q0 -17 12.8 -12.4', '#8c6a3a', 1.7) +
        s.moustache('#5c3a22'),
      eyes: 'open',
      mouth: 'calm',
    },
    {
      ground: ['#d4f1ff', '#5aa3d8'],
      place: hills('#a9cfe8', '#ffffff'),
      skin: skins.tan,
      top: '#e2472f',
      neckline: 'high',
      ...s.short('#201818'),
      front:
        path('M-13.8 -6 Q-15 -21.6 0 -22 Q15 -21.6 13.8 -6 Q0 -10.6 -13.8 -6Z', '#2f6e9e') +
        path('M-14.4 -5 Q0 -10.4 14.4 -5 L14 -9.4 Q0 -14.6 -14 -9.4Z', '#ffffff') +
        `<circle cx="0" cy="-23.4" r="3.4" fill="#ffffff"/>` +
        s.beard('#201818'),
      eyes: 'happy',
      mouth: 'laugh',
    },
    {
      ground: ['#8ff0e4', '#0d6f8c'],
      place: dots(
        '#ffffff',
        [
          [-22, -14],
          [-26, -20],
          [-19, -24],
          [24, -8],
          [21, -18],
          [26, -24],
        ],
        1.5,
      ),
      skin: skins.brown,
      top: '#0f2f3f',
      neckline: 'high',
      ...s.curls('#1b1212'),
      front:
        path('M-12.4 -5.4 H12.4 V4 Q12 6.6 8 6.6 H3 L0 3.4 L-3 6.6 H-8 Q-12 6.6 -12.4 4Z', '#ffd23f') +
        path('M-10 -3.2 H10 V3 Q9.6 4.4 7.6 4.4 H4 L0 0.8 L-4 4.4 H-7.6 Q-9.6 4.4 -10 3Z', '#bdf3ff') +
        `<ellipse cx="-5" cy="0.4" rx="1.4" ry="1.8" fill="#1b1212"/><ellipse cx="5" cy="0.4" rx="1.4" ry="1.8" fill="#1b1212"/>` +
        stroke('M14.6 10 Q18 8 17.4 -4 L17.4 -22', '#ff7a3c', 2.6),
      eyes: 'none',
      mouth: 'smile',
    },
    {
      ground: ['#ffd9a0', '#c9662c'],
      place: `<circle cx="-16" cy="-14" r="8" fill="#fff0c0"/>` + hills('#b8562a', '#8f3d1e'),
      skin: skins.olive,
      top: '#3d5a80',
      neckline: 'shirt',
      ...s.short('#3a2418'),
      front:
        s.brim('#7a4a2a', '#e0a850') +
        path('M-9 18.4 Q0 25 9 18.4 L0 30Z', '#d12b3c') +
        dots(
          '#ffffff',
          [
            [-3, 22],
            [3, 22],
            [0, 25.4],
          ],
          0.7,
        ),
      eyes: 'wink',
      mouth: 'smirk',
    },
    {
      ground: ['#cfe6ff', '#6a8fd0'],
      place: path(
        'M-34 -8 Q-30 -16 -22 -12 Q-16 -18 -10 -10 L-34 -8Z M14 -20 Q18 -27 25 -23 Q30 -26 33 -19Z',
        '#ffffff',
      ),
      skin: skins.porcelain,
      top: '#7a4a2a',
      neckline: 'round',
      hair: path(
        'M-14.2 8 Q-17.4 -19.6 0 -20 Q17.4 -19.6 14.2 8 L11.6 9 Q13 -3 11.4 -7 Q0 -12.6 -11.4 -7 Q-13 -3 -11.6 9Z',
        '#8a5630',
      ),
      front:
        `<g stroke="#5c3a22" stroke-width="1.6" fill="#bfe9ff"><ellipse cx="-6" cy="-14" rx="5.2" ry="4"/><ellipse cx="6" cy="-14" rx="5.2" ry="4"/></g>` +
        stroke('M-8.4 -15.4 L-6 -16.2 M3.6 -15.4 L6 -16.2', '#ffffff', 1.1) +
        path('M-10 18 Q0 24 10 18 L12 22 Q0 28 -12 22Z', '#ffffff') +
        path('M8 21 L20 25 L17 31 L6 25Z', '#f2f2f2'),
      eyes: 'open',
      mouth: 'smile',
      brows: '#a8662c',
    },
    {
      ground: ['#c9f2a6', '#3f8f4a'],
      place: path(
        'M-38 -30 Q-20 -26 -24 -6 Q-34 -12 -38 -30Z M38 -26 Q20 -24 22 -2 Q34 -8 38 -26Z M-38 4 Q-24 2 -20 18 Q-34 16 -38 4Z',
        '#2c6e3c',
      ),
      skin: skins.deep,
      top: '#c8a05a',
      neckline: 'shirt',
      ...s.short('#120c0c'),
      front:
        path('M-13.6 -7 Q-14 -21 0 -21.4 Q14 -21 13.6 -7 Q0 -11.4 -13.6 -7Z', '#4f7a3a') +
        path('M-3 -9.4 Q10 -12 19 -5.6 Q10 -5.6 -3 -7.4Z', '#3c6030') +
        stroke('M-7 18 L-4 28 M7 18 L4 28', '#4a3320', 1.4) +
        path('M-5 27 H5 V33 H-5Z', '#2a2a30') +
        `<circle cx="0" cy="30" r="2" fill="#8fd6ff"/>`,
      eyes: 'open',
      mouth: 'laugh',
    },
  ];
  return {
    vip: {height: 79, scale: 1.4, people: vip},
    women: {height: 74, scale: 1.22, people: women},
    man: {height: 78, scale: 1.4, people: man},
  };
}

/** `lumvexa`: nobody knows who sits there. Only eyes shine in the light of the film. */
export function creatures({path, stroke}) {
  const seats = path(
    'M-40 26 Q-34 14 -22 16 Q-14 17 -13 30 L13 30 Q14 17 22 16 Q34 14 40 26 V44 H-40Z',
    '#12091f',
    'opacity="0.75"',
  );
  const eyes = (color, {x = 6, y = -1, rx = 4, ry = 4.6, slit = 1.4} = {}) =>
    [-x, x]
      .map(
        at =>
          `<ellipse cx="${at}" cy="${y}" rx="${rx}" ry="${ry}" fill="${color}"/><ellipse cx="${at}" cy="${y}" rx="${slit}" ry="${ry * 0.78}" fill="#140b22"/><circle cx="${at + 1.1}" cy="${y - 1.7}" r="1" fill="#fff"/>`,
      )
      .join('');
  const dark = '#1b102e';
  const rim = (d, color) => path(d, dark) + stroke(d, color, 0.9, 'opacity="0.75"');
  const one = (ground, figure) => ({ground, place: seats, figure});
  return [
    one(
      ['#8a5cff', '#2a1260'],
      rim(
        'M-15 34 Q-17 12 -13 4 Q-17 -8 -15 -21 Q-9 -18 -6 -12.4 Q0 -14 6 -12.4 Q9 -18 15 -21 Q17 -8 13 4 Q17 12 15 34Z',
        '#cbb4ff',
      ) +
        eyes('#ffe14d') +
        path('M-1.4 5.4 L1.4 5.4 L0 7Z', '#ff9ab0') +
        stroke('M-9 6 L-17 4.6 M-9 8 L-17 9 M9 6 L17 4.6 M9 8 L17 9', '#cbb4ff', 0.8),
    ),
    one(
      ['#ff9a5c', '#7a1f3c'],
      rim('M-16 34 Q-20 6 -14 -6 L-16.4 -18 L-7 -13 Q0 -15 7 -13 L16.4 -18 L14 -6 Q20 6 16 34Z', '#ffd0a0') +
        `<circle cx="-6.4" cy="-1" r="7.4" fill="#3a1d3c"/><circle cx="6.4" cy="-1" r="7.4" fill="#3a1d3c"/>` +
        eyes('#ffb52e', {x: 6.4, rx: 5, ry: 5, slit: 2.5}) +
        path('M-2 3.6 L2 3.6 L0 8.4Z', '#ffd23f') +
        stroke(
          'M-6 16 Q-4 18.4 -2 16 Q0 18.4 2 16 Q4 18.4 6 16 M-4 21 Q-2 23.4 0 21 Q2 23.4 4 21',
          '#ffd0a0',
          0.9,
          'opacity="0.7"',
        ),
    ),
    one(
      ['#5ce6d8', '#0f3f6a'],
      path(
        'M-14 31 Q-15 -18 0 -18.6 Q15 -18 14 31 L9.4 26 L4.8 31 L0 26 L-4.8 31 L-9.4 26Z',
        '#e9fbff',
        'opacity="0.92"',
      ) +
        `<ellipse cx="-5" cy="-3" rx="2.4" ry="3.4" fill="#16324a"/><ellipse cx="5" cy="-3" rx="2.4" ry="3.4" fill="#16324a"/><ellipse cx="0" cy="5" rx="2.4" ry="3" fill="#16324a"/><circle cx="-4.2" cy="-4.2" r="0.8" fill="#fff"/><circle cx="5.8" cy="-4.2" r="0.8" fill="#fff"/><circle cx="-9" cy="2" r="2" fill="#ff9ab0" opacity="0.7"/><circle cx="9" cy="2" r="2" fill="#ff9ab0" opacity="0.7"/>`,
    ),
    one(
      ['#ff7a9a', '#5c0f3a'],
      rim('M-13 34 Q-17 14 -15 2 L-19 -19 L-7.6 -11 Q0 -13 7.6 -11 L19 -19 L15 2 Q17 14 13 34Z', '#ffc0a8') +
        path('M-15 2 Q-6 2 0 12 Q6 2 15 2 Q12 12 0 15.6 Q-12 12 -15 2Z', '#ffe9dc', 'opacity="0.9"') +
        eyes('#8fffc0', {y: -2.6, rx: 3.7, ry: 3.2, slit: 1.2}) +
        `<ellipse cx="0" cy="12.4" rx="2.2" ry="1.6" fill="${dark}"/>`,
    ),
    one(
      ['#ffe066', '#b0541c'],
      rim('M-14.6 34 V12 H-10 V16 H10 V12 H14.6 V34Z', '#fff0b0') +
        rim(
          'M-15 -13 H15 Q17 -13 17 -11 V10 Q17 12 15 12 H-15 Q-17 12 -17 10 V-11 Q-17 -13 -15 -13Z',
          '#fff0b0',
        ) +
        stroke('M0 -13 V-20', '#fff0b0', 1.3) +
        `<circle cx="0" cy="-21.4" r="2.2" fill="#ff5d73"/>` +
        eyes('#6df3ff', {y: -2, rx: 4.4, ry: 4.4, slit: 2}) +
        stroke('M-5 7.4 H5 M-2.5 6.2 V8.6 M0 6.2 V8.6 M2.5 6.2 V8.6', '#6df3ff', 1),
    ),
    one(
      ['#9cf06a', '#14603c'],
      stroke('M-5 -14 Q-8 -22 -13 -23 M5 -14 Q8 -22 13 -23', '#d6ffb8', 1.4) +
        `<circle cx="-13.4" cy="-23" r="2" fill="#ffe14d"/><circle cx="13.4" cy="-23" r="2" fill="#ffe14d"/>` +
        rim('M-14 34 Q-19 20 -14 10 Q-18 -15 0 -15.6 Q18 -15 14 10 Q19 20 14 34Z', '#d6ffb8') +
        `<ellipse cx="0" cy="-2" rx="7" ry="7.4" fill="#ffffff"/><circle cx="0" cy="-1.4" r="4.2" fill="#ff7a3c"/><circle cx="0" cy="-1.4" r="2" fill="${dark}"/><circle cx="1.8" cy="-3.6" r="1.2" fill="#fff"/>` +
        stroke('M-5 9.6 Q0 13 5 9.6', '#d6ffb8', 1.3) +
        path('M-2.6 11 L-1.6 13.4 L-0.4 11.5Z', '#ffffff'),
    ),
  ];
}
