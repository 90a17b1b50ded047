import {Column} from '@/shared/ui/layout';
import {Txt, type TxtProps} from '@/shared/ui/Txt';
import type {LinkMessage} from '../content/cutAtLink';
import {InlineLink} from './InlineLink';

export const ErrorMsgHyperLink = ({message, ...text}: TxtProps & {message: LinkMessage}) => (
  <Column live>
    <Txt {...text}>
      {message.linkContent ? `${message.startMsg.trimEnd()} ` : message.startMsg}
      {!!message.linkContent && <InlineLink link={message.link}>{message.linkContent}</InlineLink>}
      {message.endMsg}
    </Txt>
  </Column>
);
