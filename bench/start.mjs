// From the start of the app to its splash.
import {bundle, withoutRoutes} from './bundle.mjs';
import {turnOn} from './phone.mjs';
import {medians, ratio, row} from './table.mjs';

export async function measureStart(plain) {
  const modules = {};

  const starting = (name, code, root, text) => async () => {
    const phone = turnOn();
    const time = await phone.timeTo(text, () => phone.start(code, root));
    phone.turnOff();
    modules[name] = phone.modules;
    return time;
  };

  const {app, bare, small} = await medians(41, {
    app: starting('app', await bundle('index.ts'), 'trovik', 'trovik'),
    bare: starting('bare', await bundle('index.ts', withoutRoutes), 'trovik', 'trovik'),
    small: starting('small', plain, 'oneScreen', 'Hello'),
  });

  row('Start to the splash / to the screen of a small app', ratio(app, small), 'at most 0.65');
  row('Modules evaluated for it', `${modules.app.evaluated} of ${modules.app.all}`);
  row('Modules that the routes add to it', modules.app.evaluated - modules.bare.evaluated, '0');
  row('Start with all routes / without any', ratio(app, bare), 'about 1');
}
