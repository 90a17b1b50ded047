import {Boundary} from '@/shared/ui/Boundary';
import {Column} from '@/shared/ui/layout';
import {Heading} from '@/shared/ui/Txt';
import {FormLinkIcons} from '@/trovik/common/formLinks/FormLinkIcons';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';

/** The web forms that the bank offers during a visit. */
export function MarketForms() {
  const forms = useAppState('checkinFormData');
  if (forms.length === 0) return null;
  return (
    <Column>
      <Heading>{CommonConst.MARKET_FORMS}</Heading>
      <Boundary around="part">
        <FormLinkIcons formIconList={forms} bordered />
      </Boundary>
    </Column>
  );
}
