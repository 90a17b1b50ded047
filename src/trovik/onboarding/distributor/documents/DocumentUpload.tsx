import {Link} from '@/shared/ui/Link';
import {Screen} from '@/shared/ui/Screen';
import {Picture} from '@/trovik/assets/pictures';
import {useValue} from '@/trovik/onboarding/common/form/form';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {DocumentItem} from './DocumentItem';
import {mayDelete, typesLeft} from './documentCards';
import {useDocumentUpload} from './useDocumentUpload';

export function DocumentUpload() {
  const step = useDocumentUpload();
  const cards = useValue(step.form, 'cards');
  const types = typesLeft(step.types, cards);
  return (
    <Screen ground="cards" footer={<AppButton title={text.PROCEED} onPress={step.proceed} />}>
      {cards.map((card, index) => (
        <DocumentItem
          key={card.key}
          card={card}
          name={`${text.DOCUMENT}${index + 1}`}
          types={types}
          mayDelete={mayDelete(card, cards.length)}
          step={step}
        />
      ))}
      <Link
        title={text.ADD_MORE_DOCUMENT}
        icon={<Picture name="addDocument" size={20} />}
        align="center"
        onPress={step.add}
      />
    </Screen>
  );
}
