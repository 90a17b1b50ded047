// The app's fonts are files of the host app. The preview serves open fonts under their names, one for each weight.
const fs = require('node:fs');

const weights = {
  ExtraLight: 200,
  Light: 300,
  Regular: 400,
  Medium: 500,
  SemiBold: 600,
  Bold: 700,
  ExtraBold: 800,
  Black: 900,
};

/** The app's families, and the package that stands in for each. */
const families = {
  TitilliumWeb: 'titillium-web',
  HeroNew: 'poppins',
  HouseSans: 'poppins',
  Poppins: 'poppins',
  Nunito: 'nunito',
  MontserratAlternates: 'montserrat-alternates',
};

const faces = [
  ...Object.entries(families).flatMap(([family, from]) =>
    Object.entries(weights).flatMap(([cut, weight]) => [
      [`${family}-${cut}`, from, weight, 'normal'],
      [`${family}-${cut.replace('Regular', '')}Italic`, from, weight, 'italic'],
    ]),
  ),
  ['HouseSans-Signature', 'nunito', 700, 'italic'],
  ['montserrat_alternates_regular', 'montserrat-alternates', 400, 'normal'],
  ['montserrat_alternates_bold', 'montserrat-alternates', 700, 'normal'],
];

const face = (name, file, more = '') =>
  `@font-face{font-family:"${name}";src:url(/fonts/${file}.woff2);${more}}`;

/** The letters of Hindi, and the rupee sign. */
const hindi = (name, weight) =>
  face(
    name,
    `noto-sans-devanagari-devanagari-${weight}-normal`,
    'unicode-range:U+900-97F,U+200C-200D,U+20B9',
  );

const sheet = [
  ...faces.flatMap(([name, from, weight, style]) => [
    face(name, `${from}-latin-${weight}-${style}`),
    hindi(name, weight),
  ]),
  // For texts that name no font.
  hindi('Roboto', 400),
].join('\n');

module.exports = (req, res, next) => {
  if (req.url === '/fonts.css') return res.writeHead(200, {'Content-Type': 'text/css'}).end(sheet);
  const [, file, from] = /^\/fonts\/(([a-z-]+)-(?:latin|devanagari)-\d+-\w+\.woff2)$/.exec(req.url) ?? [];
  if (!file) return next();
  fs.readFile(`${__dirname}/../../node_modules/@fontsource/${from}/files/${file}`, (missing, font) =>
    res.writeHead(missing ? 404 : 200, {'Content-Type': 'font/woff2'}).end(font),
  );
};
