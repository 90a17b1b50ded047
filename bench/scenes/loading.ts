// Checks which code is loaded before the user opens anything.
import {AGENTS} from '~sandbox/bank/numbers';
import {featuresExcept, librariesExcept, outsideBills, storeLibraries, tillora, trovik} from '../foreignCode';
import type {Scene, Scenes} from '../scene';

/**
 * Each entry is a piece of a regular expression. The first one lets three parts of `auth/`
 * through, not the whole folder. Both scenes of this root use the list, so an entry added here
 * loosens both.
 */
const signInCode = [
  'auth/(signIn/|widgets/|binding/sim)',
  'common/devicesConfig',
  'texts/(EventConst|MessageConst)',
];
/**
 * Builds on the libraries that the store needs, which the passcode scene excepts by themselves.
 */
const signInLibraries = [...storeLibraries, 'react-native-device-info', 'react-native-keychain'];

/** The home needs these: it asks whether a visit is open, and renders the links to forms. */
const homeCode = ['home/(?!pages/)', 'common/(visit/|formLinks/|portalPage)', 'texts/CommonConst'];
const homeLibraries = ['@react-navigation/bottom-tabs', '@react-native-community/geolocation', 'date-fns'];

/** The password field empties the clipboard, so that nothing can be pasted. */
const typingLibraries = ['@react-native-clipboard/clipboard'];

/**
 * Makes a scene with no comparison, just a list of code that mustn't be loaded. The start is
 * inside the measured step, and so is the settling after the text appears, so code that loads a
 * moment later counts too.
 */
const inTillora = (screenName: string, shown: string, without: Scene['without']): Scene => ({
  own: ({measure, start, until, settle}) =>
    measure(async () => {
      start('tillora', {screenName});
      await until(shown);
      await settle();
    }),
  without,
});

/**
 * Called without arguments, `librariesExcept` gets no exceptions here, unlike in the other scenes.
 */
const bills = (screenName: string, edition: 'retailer' | 'merchant') =>
  inTillora(screenName, 'Electricity', {...outsideBills(edition), 'their libraries': librariesExcept()});

export const scenes: Scenes = {
  'Loaded up to the sign-in form': {
    own: ({measure, start, until, settle}) =>
      measure(async () => {
        start('trovik');
        await until('Log in');
        await settle();
      }),
    without: {
      'other features': featuresExcept(...signInCode),
      'their libraries': librariesExcept(...signInLibraries),
      'the other root': tillora,
    },
  },
  'Loaded up to the settled home': {
    // Signing in is part of the step, as the check covers all that loads from the start to the
    // settled home. That is why the lists below repeat the sign-in's exceptions and add those for
    // typing and for the home.
    own: ({measure, start, until, type, press, settle}) =>
      measure(async () => {
        start('trovik');
        // The form has to be there before its fields can be typed in.
        await until('Log in');
        await type('Mobile number', AGENTS.teamLead);
        await type('Password', 'Agent@123');
        await press('Log in');
        await until('Outlet Business Summary');
        await settle();
      }),
    without: {
      'other features': featuresExcept(...signInCode, ...homeCode),
      'their libraries': librariesExcept(...signInLibraries, ...typingLibraries, ...homeLibraries),
      'the other root': tillora,
    },
  },
  "Loaded up to self-service's passcode entry": inTillora('vtm_ca_profile', 'Enter Passcode', {
    'the other root': trovik,
    'bill payment': /^src\/bbps\//,
    'their libraries': librariesExcept(...storeLibraries),
  }),
  "Loaded up to a retailer's bill categories": bills('retailer_app', 'retailer'),
  "Loaded up to a merchant's bill categories": bills('pay_bill', 'merchant'),
};
