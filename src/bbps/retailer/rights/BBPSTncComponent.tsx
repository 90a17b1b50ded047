import {settings} from '@/settings';
import {Dialog} from '@/shared/ui/Dialog';
import {Txt} from '@/shared/ui/Txt';
import {Constants} from '../Constants';

const isNumbered = (paragraph: string) => /^\d/.test(paragraph);

/** The terms for agents. Only the cross closes them. */
export const BBPSTncComponent = ({okPressed}: {okPressed: () => void}) => (
  <Dialog title={Constants.bbpsTermsText} onClose={okPressed}>
    {settings.texts.bbpsAgentTerms.map(paragraph => (
      <Txt key={paragraph} size={12}>
        {isNumbered(paragraph) && '⬤'}
        {paragraph}
      </Txt>
    ))}
  </Dialog>
);
