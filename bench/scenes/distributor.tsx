import {useState} from 'react';
import {AppTextInput} from '../../src/trovik/onboarding/common/widgets/AppTextInput';
import type {Play, Scenes} from '../scene';

function FieldAlone() {
  const [text, setText] = useState('');
  return <AppTextInput label="Shop name" required maxLength={200} text={text} onChange={setText} />;
}

const typing: Play = ({measure, type}) => measure(turn => type('Shop name', 'a'.repeat(turn)), 9);

export const scenes: Scenes = {
  'A key press in the office form with four photos / in its field alone': {
    aim: 1.5,
    async own(stage) {
      await stage.open('DistributorOfficeLocation');
      for (let photos = 0; photos < 4; photos++) {
        await stage.press('Click firm photos');
        await stage.settle();
      }
      await typing(stage);
    },
    against: stage => stage.draw(<FieldAlone />).then(() => typing(stage)),
  },
};
