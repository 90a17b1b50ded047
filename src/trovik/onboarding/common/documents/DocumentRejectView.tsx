import {Banner} from '@/shared/ui/Banner';
import {Picture} from '@/trovik/assets/pictures';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

/** Shows why the bank has rejected a document: `name` is the reason. */
export const DocumentRejectView = ({name}: {name: string}) => (
  <Banner
    mood="error"
    size={12}
    icon={<Picture name="alert" />}
    title={OnboardingConst.DOCUMENT_REJECT_REASON}
  >
    {name}
  </Banner>
);
