// The panel beside the phone: switches for what can go wrong, what to enter for each case, and the routes.
// biome-ignore-all lint/correctness/noReactNativeRawText: this is a web page.
import {useEffect, useState} from 'react';
import {allCases} from '../bank/allCases';
import type {Cases} from '../bank/reply';
import {toSandbox} from '../bank/toSandbox';
import {switches} from '../host/switches';
import {addressesByFeature} from '../roots/addresses';
import {allWays} from '../roots/tillora';
import {phoneWindow} from './phoneWindow';

/** Replaces the text of the field that has the focus. */
function enter(text: string) {
  const page = phoneWindow()?.document;
  // The focus is looked up in the frame's own document, because in the panel's document the active
  // element would be the frame itself.
  if (!page?.activeElement?.matches('input, textarea')) return;
  (page.activeElement as HTMLInputElement).select();
  // This works like typing: it replaces the selection and fires an input event, so React's change
  // handlers run. Setting `value` alone would leave the app's state as it was.
  page.execCommand('insertText', false, text);
}

/**
 * The third item of a case decides what happens: without one, the text goes into the field; a
 * string is an address to fetch; anything else reaches the app as the result of a barcode scan.
 */
function playCase(text: string, event: Cases[number][2]) {
  if (!event) enter(text);
  else if (typeof event === 'string') void fetch(toSandbox(event));
  else phoneWindow()?.host?.emit('onBarcodeScanResult', event);
}

/** Starts again at this address, which a reload opens too. */
function visit(address: string) {
  const build = new URLSearchParams(location.search).get('build');
  // Of the old query only `build` stays, because the app reads it just once, while its page loads.
  // From `?build=debug&way=x` and the address `open=Dashboard` comes
  // `?build=debug&open=Dashboard`. The filter drops a missing build or an empty address, so that
  // no stray `&` is left.
  history.replaceState(null, '', `?${[build && `build=${build}`, address].filter(Boolean).join('&')}`);
  void phoneWindow()?.host?.visit(address);
}

/**
 * With an empty address, `follow` in run.ts falls back to the root `trovik` and opens no route.
 */
const VisitButton = ({name, address}: {name: string; address: string}) => (
  <button type="button" onClick={() => visit(address)}>
    {name}
  </button>
);

export const Panel = () => (
  // Lets the app's field keep the focus.
  <aside onMouseDown={event => event.preventDefault()}>
    <h2>Start</h2>
    <VisitButton name="Field-force app" address="" />
    {Object.keys(allWays()).map(way => (
      <VisitButton key={way} name={way} address={String(new URLSearchParams({way}))} />
    ))}

    <h2>Phone</h2>
    <Switches />

    <h2>Cases</h2>
    <p>
      Click into a field of the app, then on what to enter there; or open the device scanner, then click on a
      code.
    </p>
    {Object.entries(allCases).map(
      ([feature, cases]) =>
        cases.length > 0 && (
          <details key={feature}>
            <summary>{feature}</summary>
            <table>
              <tbody>
                {cases.map(([text, about, event]) => (
                  <tr key={text + about}>
                    <td>
                      <button type="button" onClick={() => playCase(text, event)}>
                        {text}
                      </button>
                    </td>
                    <td>{about}</td>
                  </tr>
                ))}
              </tbody>
            </table>
          </details>
        ),
    )}

    <h2>Routes</h2>
    {Object.entries(addressesByFeature()).map(
      ([feature, scenes]) =>
        scenes.length > 0 && (
          <details key={feature}>
            <summary>{feature}</summary>
            {scenes.map(scene => (
              <VisitButton key={scene.name} {...scene} />
            ))}
          </details>
        ),
    )}
  </aside>
);

/** The switches show what the host answers, because the console and a new start can change that too. */
function Switches() {
  // The names of the switches that are on, joined by commas. It is a string because React compares
  // states by identity: a new array five times a second would draw the switches again each time,
  // an equal string does not.
  const [on, setOn] = useState('');
  useEffect(() => {
    const timer = setInterval(() => setOn(switchedOn()), 200);
    return () => clearInterval(timer);
  }, []);

  function turn(name: string, isOn: boolean) {
    // One switch can stand for several operations. Turning it off forgets their answers instead of
    // setting opposite ones.
    for (const [operation, value] of Object.entries(switches[name])) {
      if (isOn) phoneWindow()?.host?.answer(operation, value);
      else phoneWindow()?.host?.forget(operation);
    }
    // Shows the change at once, not only at the timer's next tick. The host is asked again, so the
    // box shows what it really holds.
    setOn(switchedOn());
  }

  return (
    <>
      {Object.keys(switches).map(name => (
        <label key={name}>
          <input
            type="checkbox"
            checked={on.includes(name)}
            onChange={({target}) => turn(name, target.checked)}
          />{' '}
          {name}
        </label>
      ))}
      <button type="button" onClick={() => phoneWindow()?.host?.forget()}>
        Back to normal
      </button>
    </>
  );
}

/**
 * A switch counts as on only if the host has exactly its value for every one of its operations. If
 * the console sets one of them to another value, the switch shows as off.
 */
const switchedOn = () =>
  Object.keys(switches)
    .filter(name =>
      Object.entries(switches[name]).every(([call, value]) => phoneWindow()?.host?.answerOf(call) === value),
    )
    .join();
