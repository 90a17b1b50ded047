import Mail from 'lucide-react-native/icons/mail';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {Dialog} from '@/shared/ui/Dialog';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {GUTTER} from '@/shared/ui/tokens';
import {Cont} from '../constants/Cont';
import {useEntries} from '../hooks/useEntries';
import {RoundButton} from './RoundButton';

interface Props {
  /** The address that the field shows when the dialog opens. */
  email?: string;
  onSend: (email: string) => void;
}

/**
 * Each further group of letters must begin with a separator. If that were optional, long texts would freeze the match.
 */
const EMAIL = /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w{2,3}$/;

/** The button in the screen's lower right corner. It asks for the address to which the statement is sent. */
export function MailButton({email, onSend}: Props) {
  const [isAsking, setAsking] = useState(false);
  const send = (address: string) => {
    setAsking(false);
    onSend(address);
  };
  return (
    <>
      <RoundButton
        label={Cont.email_transaction_history}
        Icon={Mail}
        onPress={() => setAsking(true)}
        style={styles.corner}
      />
      {isAsking && <MailDialog email={email} onSend={send} onClose={() => setAsking(false)} />}
    </>
  );
}

function MailDialog({email, onSend, onClose}: Props & {onClose: () => void}) {
  const {values, field, check} = useEntries({address: `${email ?? ''}`});
  const submit = () =>
    check({address: [[EMAIL, Cont.please_enter_correct_email_id]]}) && onSend(values.address);
  return (
    <Dialog
      title={Cont.email_transaction_history}
      onClose={onClose}
      onBack={onClose}
      buttons={<MyButtonPaper title={Cont.Ok} onPress={submit} />}
    >
      <CustomTextInput
        label={Cont.enter_your_email_id}
        keyboardType="email-address"
        autoCapitalize="none"
        {...field('address')}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({corner: {position: 'absolute', right: GUTTER, bottom: GUTTER}});
