/*
 * Opens the charges screen and measures five waits of one second each.
 */
import type {Scenes} from '../scene';

export const scenes: Scenes = {
  "A second of the countdown under the fee's QR code": {
    atMost: {components: 5},
    async own(stage) {
      await stage.open('ChargesScreen');
      await stage.measure(() => stage.wait(1000), 5);
    },
  },
};
