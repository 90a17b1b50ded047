import {IfscFinder} from '@/shared/ifsc/IfscFinder';
import {ButtonRow} from '@/shared/ui/Button';
import {AppButton, AppButtonGray} from '@/trovik/onboarding/common/widgets/AppButton';
import {fieldLook} from '@/trovik/onboarding/common/widgets/theme';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {bankDetailsHttpClient} from './bankDetailsHttpClient';

/** Both buttons give the IFSC to `onClick`. It is empty while no branch is chosen. */
export const DistSearchIfsc = ({onClick}: {onClick: (ifsc: string) => void}) => (
  <IfscFinder
    directory={bankDetailsHttpClient}
    title={text.DIST_SEARCH_IFSC}
    ifscLabel={text.IFSC_CODE.toUpperCase()}
    searchLabel={text.SEARCH}
    height={0.7}
    look={fieldLook}
    buttons={ifsc => (
      <ButtonRow>
        <AppButton title={text.DONE} onPress={() => onClick(ifsc)} />
        <AppButtonGray title={text.CLOSE} onPress={() => onClick(ifsc)} />
      </ButtonRow>
    )}
  />
);
