import {useState} from 'react';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {Link} from '@/shared/ui/Link';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {toIsoDate} from '@/trovik/onboarding/common/dates';
import {textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {isMinor} from '../common/isMinor';
import {Cont} from '../common/tables/Cont';
import {CustomDatePicker} from '../common/widgets/CustomDatePicker';
import {ProceedButton} from '../common/widgets/ProceedButton';
import type {Asked} from './judgeDocuments';
import {isPlausibleName, keepNameCharacters} from './nameOnPan';

interface Props {
  asked: Asked;
  isBusy: boolean;
  /** The date is YYYY-MM-DD; what wasn't asked is empty. */
  onSend: (name: string, dob: string) => void;
  /** Back to the documents: the number itself may have been mistyped, and then no name fits. */
  onChangePan: () => void;
}

/** Name and birth date once more, as they stand on the PAN. */
export function PanDetailsForm({asked, isBusy, onSend, onChangePan}: Props) {
  const [name, setName] = useState({text: '', isWrong: false});
  const [dob, setDob] = useState({text: '', isWrong: false});

  const pick = (date: string) => setDob({text: toIsoDate(date), isWrong: isMinor(date)});

  function onProceedClickHandler() {
    const isNameWrong = !!asked.name && !isPlausibleName(name.text);
    const isDobWrong = !!asked.dob && (dob.isWrong || !dob.text);
    setName({...name, isWrong: isNameWrong});
    setDob({...dob, isWrong: isDobWrong});
    if (!isNameWrong && !isDobWrong) onSend(name.text, dob.text);
  }

  return (
    <CardContainer footer={<ProceedButton disabled={isBusy} onPress={onProceedClickHandler} />}>
      {asked.name && (
        <CustomTextInput
          label={Cont.userName}
          look={textInputLook}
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
      <Link title={Cont.changePan} align="flex-start" disabled={isBusy} onPress={onChangePan} />
    </CardContainer>
  );
}
