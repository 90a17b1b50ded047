import {Column, Divider, Row} from '@/shared/ui/layout';
import {Heading, Span, Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {useDeadBackKey} from '../common/steps/useDeadBackKey';
import {Cont} from '../common/tables/Cont';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {PlanBox} from './PlanBox';
import {type Amount, type PlanPrices, type PlanType, shownAmount} from './planPrices';
import {useSubscriptionPlans} from './useSubscriptionPlans';

const inr = (amount: Amount) => Cont.INR + shownAmount(amount);
const withAmount = (text: string, amount: Amount) => text.replace(Cont.amt, shownAmount(amount));

export function SubscriptionCharges() {
  useDeadBackKey();
  const {prices, chosen, choose, proceed} = useSubscriptionPlans();
  return (
    <CardContainer
      footer={
        <>
          <Divider />
          {prices && chosen && <Total prices={prices} chosen={chosen} />}
          <ProceedButton onPress={proceed} />
        </>
      }
    >
      <Column gap={0}>
        <Heading size={18} align="center">
          {Cont.Vantor_Payment_Bank}
        </Heading>
        <Txt align="center">{Cont.CA_Subscription_Plans}</Txt>
      </Column>
      {prices?.offered.map(type => (
        <Plan key={type} type={type} prices={prices} chosen={chosen} onPress={() => choose(type)} />
      ))}
      {prices && chosen === Cont.YEARLY && <YearlyBenefits prices={prices} />}
      {prices && chosen === Cont.MONTHLY && (
        <Txt size={12}>
          <Span tone="error">{Cont.Note}</Span>
          <Span weight="bold">{inr(prices.monthlyFee)}</Span>
          {Cont.Monthly_SubText}
        </Txt>
      )}
    </CardContainer>
  );
}

interface Offer {
  prices: PlanPrices;
  chosen?: PlanType;
}

function Plan({type, prices, chosen, onPress}: Offer & {type: PlanType; onPress: () => void}) {
  const {name, fee, per, when} =
    type === Cont.YEARLY
      ? {name: Cont.Yearly, fee: prices.yearlyFee, per: Cont.yr, when: Cont.Yearly_Subscription}
      : {name: Cont.Monthly, fee: prices.monthlyFee, per: Cont.mo, when: Cont.Monthly_Subscription};
  const showsTotal = type === Cont.MONTHLY && chosen !== Cont.YEARLY;
  return (
    <PlanBox name={name} price={inr(fee) + per} isChosen={type === chosen} onPress={onPress}>
      {showsTotal ? withAmount(Cont.Subscription_Fee_708, prices.twelveMonths) : Cont.Subscription_Fee}
      <Span weight="bold">{inr(fee)}</Span>
      {when}
    </PlanBox>
  );
}

function YearlyBenefits({prices: {saving, twelveMonths, onboardingFee}}: Offer) {
  const benefits: [picture: PictureName, title: string, line: string][] = [
    ['SaveINR', withAmount(Cont.Yearly_Save, saving), withAmount(Cont.Yearly_Save_Text, twelveMonths)],
    ['NoFee', Cont.No_Fee, withAmount(Cont.Onb_Save, onboardingFee)],
    ['HassleFree', Cont.Avoid_Hassle, Cont.Avoid_Hassle_Text],
  ];
  return benefits.map(([picture, title, line]) => (
    <Row key={picture} gap={12}>
      <Picture name={picture} size={36} />
      <Column gap={0} fill>
        <Txt weight="semiBold">{title}</Txt>
        <Txt size={12} tone="muted">
          {line}
        </Txt>
      </Column>
    </Row>
  ));
}

function Total({prices, chosen}: Offer) {
  const isYearly = chosen === Cont.YEARLY;
  return (
    <Row justify="space-between">
      <Txt weight="semiBold">{isYearly ? Cont.Total : Cont.onb_fee}</Txt>
      <Txt size={16} weight="bold">
        {inr(isYearly ? prices.yearlyFee : prices.onboardingFee)}
      </Txt>
    </Row>
  );
}
