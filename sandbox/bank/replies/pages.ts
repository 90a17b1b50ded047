// Web pages and pictures of the bank.
import type {Replies, Reply} from '../reply';

/**
 * Turns < into &#60; and & into &#38;, which is what text between tags needs.
 */
const inHtml = (text: string) => text.replace(/[<&]/g, letter => `&#${letter.charCodeAt(0)};`);

/**
 * Puts title and content into the markup as they are. Text from a request must go through inHtml
 * first, as the forms do with their name.
 */
const page = (title: string, content = ''): Reply => ({
  body: `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font: 16px sans-serif; padding: 72px 24px"><h1>${title}</h1>${content}`,
});

/**
 * The button posts its message to the app around the web view, and the code comes back as a
 * message event. Depending on the platform the event arrives at window or at document, so the
 * script listens on both.
 */
const fastag = page(
  'FASTag',
  `<button onclick="ReactNativeWebView.postMessage('startScanning')">Scan barcode</button><p id="code"></p>
<script>for (const target of [window, document])
  target.addEventListener('message', event => { document.getElementById('code').textContent = event.data })</script>`,
);

const colours = ['#508FF4', '#43425D', '#2E8B57', '#C2571A', '#7A4FB5'];

export const pages: Replies = {
  '/app': page('App store'),
  '/training-videos': page('Training videos'),
  '/fse-terms': page('Terms and conditions'),
  '/generate-vid': page('Generate your VID'),
  '/netc-trovik': fastag,
  '/forms/{name}': ({at}) => page(inHtml(at.name)),

  '/operators/default.png': () => draw('SIM'),
  '/pictures/{name}.svg': ({at}) => draw(at.name),
};

function draw(name: string): Reply {
  // The length of the name picks the colour, so a name keeps its colour: 'SIM' has three letters
  // and gets the fourth one. The picture shows the first letter, so the name mustn't be empty.
  const colour = colours[name.length % colours.length];
  return {
    type: 'image/svg+xml',
    body: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="48" height="48">
<rect width="48" height="48" rx="10" fill="${colour}"/>
<text x="24" y="32" fill="#fff" font-family="sans-serif" font-size="22" text-anchor="middle">${inHtml(name[0])}</text></svg>`,
  };
}
