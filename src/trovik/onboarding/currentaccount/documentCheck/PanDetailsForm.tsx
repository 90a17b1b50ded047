/*
 * Keeps the typed name and the picked date, each with a mark for a wrong value, and hands them to
 * `onSend` once the requested ones pass their checks. A field that `requested` does not name is
 * neither drawn nor checked, and goes out as an empty string. The state lives as long as the form
 * is mounted, so a form opened anew starts empty.
 */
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
import type {RequestedDetails} from './judgeDocuments';
import {isPlausibleName, keepNameCharacters} from './nameOnPan';

interface Props {
  requested: RequestedDetails;
  isBusy: boolean;
  /** The date has the form YYYY-MM-DD. What the form didn't ask for is empty. */
  onSend: (name: string, dob: string) => void;
  /** Goes back to the documents. If the PAN itself was mistyped, no name matches it. */
  onChangePan: () => void;
}

/** Asks for name and birth date again, as they stand on the PAN. */
export function PanDetailsForm({requested, isBusy, onSend, onChangePan}: Props) {
  const [name, setName] = useState({text: '', isWrong: false});
  const [dob, setDob] = useState({text: '', isWrong: false});

  // A minor's date is marked at once, without a press of the button, and the mark stays until
  // another date is picked.
  const pick = (date: string) => setDob({text: toIsoDate(date), isWrong: isMinor(date)});

  function onProceedClickHandler() {
    // Both results are worked out before either is used, so one press can mark both fields. 'A1n',
    // for example, became 'An' while it was typed and fails here with two letters.
    const isNameWrong = !!requested.name && !isPlausibleName(name.text);
    // `pick` has already judged the age, so its mark and an empty text are enough to look at.
    const isDobWrong = !!requested.dob && (dob.isWrong || !dob.text);
    setName({...name, isWrong: isNameWrong});
    setDob({...dob, isWrong: isDobWrong});
    if (!isNameWrong && !isDobWrong) onSend(name.text, dob.text);
  }

  return (
    <CardContainer footer={<ProceedButton disabled={isBusy} onPress={onProceedClickHandler} />}>
      {requested.name && (
        <CustomTextInput
          label={Cont.userName}
          look={textInputLook}
          text={name.text}
          onChange={text => setName({text: keepNameCharacters(text), isWrong: false})}
          error={name.isWrong && Cont.ENTER_VALID_DETAILS}
        />
      )}
      {requested.dob && (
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
