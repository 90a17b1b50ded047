import {format} from 'date-fns/format';
import {Card} from '@/shared/ui/Card';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {DateField} from '@/shared/ui/DateField';
import {FieldError} from '@/shared/ui/FieldError';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {Page} from '../widgets/Page';
import {useUserData} from './useUserData';

/** The first step of a reset, where the holder gives proof of identity. */
export function ValidateUserData() {
  const {isBusy, message, clearMessage, field, next} = useUserData();
  const dob = field('dob');
  return (
    <Page isBusy={isBusy} footer={<MyButtonPaper title={Cont.NEXT} onPress={next} />}>
      <Card gap={12}>
        <Txt size={16} weight="medium">
          {Cont.Passcode.passcodeMsg}
        </Txt>
        <CustomTextInput label={Cont.first_name_man} maxLength={30} {...field('firstName')} />
        <CustomTextInput label={Cont.last_name_man} maxLength={30} {...field('lastName')} />
        <DateField
          label={Cont.date_of_birth_man}
          text={dob.text}
          error={dob.error}
          onOpen={clearMessage}
          onPick={day => dob.onChange(format(day, Cont.YYYY_MM_DD))}
        />
        <FieldError text={message} />
      </Card>
    </Page>
  );
}
