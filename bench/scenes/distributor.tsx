/*
 * Measures typing in the office form and working with the bank list of the IFSC search. The form
 * is compared with its field alone, and the bank list of 5,000 with one of ten. `searchAmong` sets
 * the reply before it opens the route and stops before the list is opened, so each play decides
 * whether that opening is measured.
 */
import {useState} from 'react';
import {AppTextInput} from '@/trovik/onboarding/common/widgets/AppTextInput';
import {ok} from '~sandbox/bank/reply';
import type {Play, Scenes} from '../scene';
import type {Stage} from '../stage';

function FieldAlone() {
  const [text, setText] = useState('');
  return <AppTextInput label="Shop name" required maxLength={200} text={text} onChange={setText} />;
}

const typing: Play = ({measure, type}) => measure(turn => type('Shop name', 'a'.repeat(turn)), 9);

/** Opens the IFSC search, which gets a list of `count` banks. */
async function searchAmong(count: number, stage: Stage) {
  const banks = Array.from({length: count}, (_, index) => ({
    name: `Town Bank ${index}`,
    bankCode: `B${index}`,
  }));
  stage.reply({'/ca_banks/api/v1/banks': ok(banks)});
  await stage.open('SettlementAccountDetails');
  await stage.press('Search IFSC');
  await stage.settle();
}

// Both steps end when the list has settled, so what it renders a moment later counts too.
const openingBanks =
  (count: number): Play =>
  async stage => {
    await searchAmong(count, stage);
    await stage.measure(() => stage.press('bank name').then(stage.settle));
  };

const typingInBanks =
  (count: number): Play =>
  async stage => {
    await searchAmong(count, stage);
    await stage.press('bank name');
    await stage.settle();
    // The text grows from "t" to "town bank" in nine turns. Apart from case, every bank's name
    // starts with each of these, so no turn looks for something that a name lacks.
    await stage.measure(turn => stage.type('Search...', 'town bank'.slice(0, turn)).then(stage.settle), 9);
  };

export const scenes: Scenes = {
  'A key press in the office form with four photos / in its field alone': {
    aim: 1.5,
    async own(stage) {
      await stage.open('DistributorOfficeLocation');
      // The photos are added one by one, each settled before the next press, and all before the
      // typing, so only the key presses are measured.
      for (let photos = 0; photos < 4; photos++) {
        await stage.press('Click firm photos');
        await stage.settle();
      }
      await typing(stage);
    },
    against: stage => stage.draw(<FieldAlone />).then(() => typing(stage)),
  },
  'Opening a list of 5,000 banks in the IFSC search / of ten': {
    aim: 1.2,
    own: openingBanks(5000),
    against: openingBanks(10),
  },
  'Typing a letter in a list of 5,000 banks / of ten': {
    aim: 1.2,
    own: typingInBanks(5000),
    against: typingInBanks(10),
  },
};
