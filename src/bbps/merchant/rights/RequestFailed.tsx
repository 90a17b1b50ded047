import Mail from 'lucide-react-native/icons/mail';
import Phone from 'lucide-react-native/icons/phone';
import {Colors} from '@/bbps/common/shell/tokens';
import {openLink} from '@/device/links';
import {Button} from '@/shared/ui/Button';
import {Column} from '@/shared/ui/layout';
import {Span, Txt} from '@/shared/ui/Txt';
import {Constants} from '../Constants';

const contacts = [
  {title: Constants.merchantNumber, scheme: 'tel:', Icon: Phone},
  {title: Constants.merchantEmail, scheme: 'mailto:', Icon: Mail},
];

/** Why the bank has turned the request down, and whom to ask. */
export const RequestFailed = ({remark}: {remark?: string}) => (
  <Column gap={12}>
    <Txt align="center">
      remark: <Span weight="bold">{remark}</Span>
    </Txt>
    <Txt tone="muted" align="center">
      {Constants.reachOutText}
    </Txt>
    {contacts.map(({title, scheme, Icon}) => (
      <Button
        key={scheme}
        small
        kind="outlined"
        title={title}
        icon={<Icon size={18} color={Colors.COLOR_027bfc} />}
        onPress={() => openLink(scheme + title)}
      />
    ))}
  </Column>
);
