import {texts} from '@/bbps/common/texts';
import {settings} from '@/settings';
import {Button} from '@/shared/ui/Button';
import {Sheet} from '@/shared/ui/Sheet';
import {Txt} from '@/shared/ui/Txt';
import {Constants} from '../Constants';

const bbpsOnBoardingDeclarationText = settings.texts.bbpsAgentTerms
  .flatMap(paragraph => paragraph.split('\n'))
  .map(line => line.trim().replaceAll('\t', ' '))
  .join('\n   ');

/** The terms for agents. Only "OK" closes them. */
export const BBPSTncComponent = ({okPressed}: {okPressed: () => void}) => (
  <Sheet title={Constants.bbpsTermsText} buttons={<Button title={texts.ok} onPress={okPressed} />}>
    <Txt size={12} align="center">
      {bbpsOnBoardingDeclarationText}
    </Txt>
  </Sheet>
);
