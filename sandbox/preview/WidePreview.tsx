// The preview in a wide window: the app in a phone's frame, and the panel beside it.
import {useEffect, useState} from 'react';
import {AppRegistry} from 'react-native';
import {noticesFor} from './notices';
import {Panel} from './Panel';
import {phoneWindow} from './phoneWindow';

/**
 * Width and height in CSS pixels, as the app sees them before any scaling.
 */
const sizes = {Small: [360, 640], Usual: [412, 915], Tablet: [800, 1280]};
type Size = keyof typeof sizes;

/** The height of the frame's border and of the rows above and below it. */
const HEIGHT_AROUND_PHONE = 130;

function WidePreview() {
  // The choice lasts as long as the browser's tab, reloads included. `choose` stores only names
  // from `sizes`, and the cast relies on that.
  const [size, setSize] = useState((sessionStorage.size ?? 'Small') as Size);
  const [windowHeight, setWindowHeight] = useState(innerHeight);
  // Read only once. The panel changes the page's address on each visit, and a `src` that followed
  // it would load the frame again.
  const [address] = useState(location.href);
  const [width, height] = sizes[size];
  // Shrinks a phone that is too high for the window, but never enlarges one. In a window 770
  // pixels high, Usual gets (770 - 130) / 915, about 0.7, and Small gets 640 / 640 = 1.
  const scale = Math.min(1, (windowHeight - HEIGHT_AROUND_PHONE) / height);

  useEffect(() => {
    window.onresize = () => setWindowHeight(innerHeight);
  }, []);

  function choose(name: Size) {
    sessionStorage.size = name;
    setSize(name);
    // The app reads the size of its screen only once, so it must be loaded again.
    phoneWindow()?.location.replace(location.href);
  }

  // The iframe keeps its full size and is only drawn smaller, so the app still measures 412 by 915
  // for Usual. A transform doesn't change the layout, so the element around it needs the scaled
  // size. The extra 20 pixels are the frame's border, 10 on either side.
  return (
    <div className="widePreview">
      <style>{styles}</style>
      <main style={{width: width * scale + 20}}>
        <div>
          {(Object.keys(sizes) as Size[]).map(name => (
            <button key={name} type="button" aria-pressed={name === size} onClick={() => choose(name)}>
              {name}
            </button>
          ))}
        </div>
        <div className="frame" style={{width: width * scale, height: height * scale}}>
          <iframe title="Phone" src={address} style={{width, height, transform: `scale(${scale})`}} />
        </div>
        <Notice />
      </main>
      <Panel />
    </div>
  );
}

function Notice() {
  // The number of notices is the key of the shown line. A new key makes React create a new
  // element, which starts the animation again even if the same words come twice in a row.
  const [count, setCount] = useState(0);
  const [line, setLine] = useState<string>();
  useEffect(() => {
    const timer = setInterval(() => {
      // While the frame loads it has no host; the list is then empty and the notice disappears.
      const lines = noticesFor(phoneWindow()?.host?.calls ?? []);
      setCount(lines.length);
      setLine(lines.at(-1));
    }, 200);
    return () => clearInterval(timer);
  }, []);
  return <output>{line && <span key={count}>{line}</span>}</output>;
}

export function showWidePreview(): void {
  // A getter, because each load of the frame brings a new host. In the console of the outer page,
  // `host` is thus the one of the current app.
  Object.defineProperty(window, 'host', {get: () => phoneWindow()?.host});
  AppRegistry.registerComponent('widePreview', () => WidePreview);
  AppRegistry.runApplication('widePreview', {rootTag: document.getElementById('root')});
}

/**
 * The iframe must scale from its top left corner, or it would move out of its frame. A notice
 * stays yellow for 60% of 4 seconds, which is 2.4 seconds, and then fades.
 */
const styles = `
.widePreview {display: flex; justify-content: center; gap: 40px; height: 100vh; background: #eef0f4; color: #1c2230;
  font: 13px/1.45 Poppins-Regular, sans-serif}
.widePreview main {display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 8px; flex: none}
.frame {overflow: clip; border: 10px solid #15181e; border-radius: 28px; background: #fff; flex: none}
.frame iframe {border: 0; transform-origin: 0 0}
.widePreview output {height: 44px; text-align: center; overflow-wrap: anywhere}
.widePreview output span {display: block; padding: 3px 10px; border-radius: 6px; animation: notice 4s}
@keyframes notice {0%, 60% {background: #ffd95e}}
.widePreview aside {width: 440px; padding: 4px 24px 24px; overflow-y: auto; background: #fff}
.widePreview h2 {margin: 20px 0 6px; font: 15px Poppins-SemiBold, sans-serif}
.widePreview p {margin: 0 0 6px; color: #555d6e}
.widePreview label {display: block; padding: 2px 0; cursor: pointer}
.widePreview summary {padding: 3px 0; font-family: Poppins-Medium, sans-serif; cursor: pointer}
.widePreview td {padding-right: 8px; vertical-align: baseline}
.widePreview button {margin: 2px 4px 2px 0; padding: 2px 10px; border: 1px solid #c5cbd8; border-radius: 6px;
  background: #fff; color: inherit; font: inherit; cursor: pointer}
.widePreview td button {width: max-content; max-width: 190px; overflow-wrap: anywhere}
.widePreview button:hover, .widePreview button[aria-pressed=true] {border-color: #075ee8; color: #075ee8}`;
