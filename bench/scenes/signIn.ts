/*
 * Measures the sign-in from the start of the app to the settled home. Each scene chooses what
 * stays outside its step: the first measures the start itself, while the others start or open the
 * app beforehand.
 */
import {AGENTS} from '~sandbox/bank/numbers';
import type {Scenes} from '../scene';

export const scenes: Scenes = {
  'From the start to the sign-in form / the start of a small app': {
    against: 'small app',
    own: ({measure, start, until}) =>
      measure(() => {
        start('trovik');
        return until('Log in');
      }),
  },

  'From the end of the splash to the sign-in form': {
    atMost: {modules: 300},
    async own({measure, start, until, wait}) {
      start('trovik');
      // These 3.99 seconds pass unmeasured, so the step holds just what is left until the form
      // shows.
      await wait(3990);
      await measure(() => until('Log in'));
    },
  },

  'A key press in the sign-in': {
    atMost: {components: 30},
    async own({open, measure, type}) {
      await open('login');
      await measure(turn => type('Mobile number', '9'.repeat(turn)), 9);
    },
  },

  'From "Log in" to the settled home / the start of a small app': {
    against: 'small app',
    async own({open, measure, type, press, until, settle}) {
      await open('login');
      await type('Mobile number', AGENTS.teamLead);
      await type('Password', 'Agent@123');
      // Both fields are filled by now, so typing doesn't count.
      await measure(async () => {
        await press('Log in');
        await until('Outlet Business Summary');
        await settle();
      });
    },
  },
};
