import {walk} from './phone';

type Popup = typeof import('@/trovik/core/overlays/onErrorHandler');

walk(
  'starts with the splash, goes on to the sign-in and shows a popup',
  async ({load, press, see, miss, shoot}) => {
    await shoot('splash');
    await see('Log in');
    const popup = await load<Popup>('src/trovik/core/overlays/onErrorHandler.ts');
    await popup.evaluate(({onErrorHandler}) => onErrorHandler({message2: 'The bank is closed today'}));
    await see('The bank is closed today');
    await shoot('popup');
    await press('Ok');
    await miss('The bank is closed today');
    await shoot('sign-in');
  },
  '',
);
