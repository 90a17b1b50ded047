/*
 * Draws two links and the popup for the one that was pressed. A press stores a key in `help`, the
 * matching popup is drawn from it, and the popup's button clears the key through `close`. The
 * plain help is passed as one message, the VID help as children, because it has a link within its
 * text.
 */
import {useState} from 'react';
import {settings} from '@/settings';
import {Link} from '@/shared/ui/Link';
import {Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Color} from '@/trovik/onboarding/common/widgets/theme';
import {Cont} from '../common/tables/Cont';
import {InlineLink} from '../common/widgets/InlineLink';
import {PopUpModal} from '../common/widgets/PopUpModal';

/** Two links for a customer who doesn't have the number at hand, and the help that they open. */
export function AadhaarHelp() {
  // One value serves both popups, so they can't be open together. Undefined means that none is.
  const [help, setHelp] = useState<'aadhaar' | 'vid'>();
  const close = () => setHelp(undefined);
  return (
    <Row justify="space-between" wrap>
      <Link title={Cont.aadharLink} size={12} color={Color.COLOR_01A3FF} onPress={() => setHelp('aadhaar')} />
      <Link title={Cont.vidLink} size={12} color={Color.COLOR_01A3FF} onPress={() => setHelp('vid')} />
      {help === 'aadhaar' && <PopUpModal msg={Cont.aadharMsg} onModalBtnClick={close} />}
      {help === 'vid' && (
        <PopUpModal msgHeading={Cont.vidHeading} onModalBtnClick={close}>
          <Txt>
            {Cont.vidMsg1} <InlineLink link={settings.pages.vidGeneration}>{Cont.vidLinkMsg}</InlineLink>
          </Txt>
          <Txt>{Cont.vidMsg2}</Txt>
          <Txt>{Cont.vidMsg3}</Txt>
          <Txt>{Cont.vidMsg4}</Txt>
        </PopUpModal>
      )}
    </Row>
  );
}
