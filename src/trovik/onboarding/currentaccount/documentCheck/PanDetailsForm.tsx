import {useState} from 'react';
import {CardContainer} from '../../common/widgets/CardContainer';
import {CustomTextInput} from '../../common/widgets/CustomTextInput';
import {calculateAge} from '../calculateAge';
import {Cont} from '../tables/Cont';
import {CustomDatePicker} from '../widgets/CustomDatePicker';
import {MyButtonPaper} from '../widgets/MyButtonPaper';
import type {Asked} from './judgeDocuments';
import {isPlausibleName, keepNameCharacters} from './nameOnPan';

const ADULT = 18;

interface Props {
  asked: Asked;
  isBusy: boolean;
  /** The date is YYYY-MM-DD; what wasn't asked is empty. */
  onSend: (name: string, dob: string) => void;
}

/** Name and birth date once more, as they stand on the PAN. */
export function PanDetailsForm({asked, isBusy, onSend}: Props) {
  const [name, setName] = useState({text: '', isWrong: false});
  const [dob, setDob] = useState({text: '', isWrong: false});

  function pick(date: string) {
    const text = date.split('-').reverse().join('-');
    setDob({text, isWrong: calculateAge(text) < ADULT});
  }

  function onProceedClickHandler() {
    const isNameWrong = !!asked.name && !isPlausibleName(name.text);
    const isDobWrong = !!asked.dob && (dob.isWrong || !dob.text);
    setName({...name, isWrong: isNameWrong});
    setDob({...dob, isWrong: isDobWrong});
    if (!isNameWrong && !isDobWrong) onSend(name.text, dob.text);
  }

  return (
    <CardContainer
      footer={<MyButtonPaper title={Cont.PROCEED_BUTTON} disabled={isBusy} onPress={onProceedClickHandler} />}
    >
      {asked.name && (
        <CustomTextInput
          label={Cont.userName}
          text={name.text}
          onChange={text => setName({text: keepNameCharacters(text), isWrong: false})}
          error={name.isWrong && Cont.ENTER_VALID_DETAILS}
        />
      )}
      {asked.dob && (
        <CustomDatePicker
          placeHolder={Cont.userDob}
          value={dob.text}
          onChange={pick}
          error={dob.isWrong && Cont.ENTER_VALID_DETAILS}
        />
      )}
    </CardContainer>
  );
}
