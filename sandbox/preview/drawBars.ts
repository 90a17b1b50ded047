// The system's bars. As on Android 15, the app is drawn under them.
const STATUS_BAR = 24;
const NAVIGATION_BAR = 48;

const shape = (path: string) =>
  `<svg viewBox="0 0 16 16" width="16" height="16" fill="#444" aria-hidden="true"><path d="${path}"/></svg>`;

// The library of insets adds an element to the page and measures its padding.
const bars = `<style>
body > [style*="safe-area-inset"] {padding: ${STATUS_BAR}px 0 ${NAVIGATION_BAR}px !important}
* {scrollbar-width: none}
.bar {position: fixed; left: 0; right: 0; z-index: 20001; display: flex; align-items: center}
.bar.status {top: 0; height: ${STATUS_BAR}px; padding: 0 16px; justify-content: space-between; color: #fff;
  font: 12px sans-serif; text-shadow: 0 0 2px #000}
.bar.keys {bottom: 0; height: ${NAVIGATION_BAR}px; background: #fffc}
.bar.keys > * {flex: 1; height: 100%; display: grid; place-items: center; padding: 0; border: 0; background: none}
.bar.keys button {cursor: pointer}
</style>
<div class="bar status"><span>9:30</span><span>4G</span></div>
<div class="bar keys">
<button aria-label="Back key">${shape('M14 1v14L2 8z')}</button>
<span>${shape('M8 1a7 7 0 100 14A7 7 0 008 1z')}</span><span>${shape('M2 2h12v12H2z')}</span>
</div>`;

/** Draws the bars, and returns the height of the navigation bar. */
export function drawBars(pressBack: () => void): number {
  document.body.insertAdjacentHTML('beforeend', bars);
  const keys = document.querySelector('.bar.keys') as HTMLElement;
  // A press on a key must not take the focus from a field.
  keys.onmousedown = event => event.preventDefault();
  keys.querySelector('button')?.addEventListener('click', pressBack);
  return NAVIGATION_BAR;
}
