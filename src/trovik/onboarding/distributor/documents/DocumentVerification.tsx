import {Choice} from '@/shared/ui/Choice';
import {Screen} from '@/shared/ui/Screen';
import {Heading} from '@/shared/ui/Txt';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

const proceed = () => openRoute('Summary', {fromScreen: 'DocumentVerification'});

/** No step opens this screen, and its only option can't be chosen. */
export const DocumentVerification = () => (
  <Screen ground="card" footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
    <Heading>{text.DOCUMENT_VERIFICATION_HEADER}</Heading>
    <Choice
      kind="radio"
      label={`${text.YES}\n${text.YES}`}
      checked={false}
      disabled
      onPress={() => undefined}
    />
  </Screen>
);
