/*
 * Compares the progress ring above a filled form with the ring drawn alone. The form is filled,
 * its photos are taken and it is sent on before the ring is measured.
 */
import {ProgressLoader} from '@/trovik/onboarding/retailer/shop/ProgressLoader';
import type {Play, Scenes} from '../scene';

const fields = {
  'Shop name*': 'Yadav Store',
  'Shop address line 1*': 'Shop 3, Janpath Market',
  'Landmark*': 'Post office',
  'District*': 'New Delhi',
};

/**
 * Three turns make 30 seconds, half of the 60 by which the reply below is delayed.
 */
const tenSeconds: Play = ({measure, wait}) => measure(() => wait(10_000), 3);

export const scenes: Scenes = {
  'Ten seconds of the ring over a filled shop form / of the ring alone': {
    aim: 1.2,
    async own(stage) {
      await stage.open('RetShopDetails:undecided');
      // The keys are the labels by which the fields are found.
      for (const [label, text] of Object.entries(fields)) await stage.type(label, text);
      for (const name of [
        'Inside shop photo',
        'Submit',
        'Outside shop photo',
        'Submit',
        'Upload',
        'Proceed',
      ]) {
        await stage.press(name);
        await stage.settle();
      }
      // Only the ring is to be measured. The photo check's first request gets no answer, so no other one follows.
      stage.reply({'/api/v1/application/state/phone': {body: '', delay: 60_000}});
      await tenSeconds(stage);
    },
    against: stage => stage.draw(<ProgressLoader />).then(() => tenSeconds(stage)),
  },
};
