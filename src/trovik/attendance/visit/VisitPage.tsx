import {Boundary} from '@/shared/ui/Boundary';
import {Card} from '@/shared/ui/Card';
import {useImpatience} from '@/shared/ui/impatience';
import {Screen} from '@/shared/ui/Screen';
import {Span, Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MainButton} from '../MainButton';
import {CheckedOutMessage} from './CheckedOutMessage';
import {MarketForms} from './MarketForms';
import {RemarksBox} from './RemarksBox';
import {openSummary, useVisit, type VisitProps} from './useVisit';

/** A visit on a single page, for agents who don't take photos. */
export function VisitPage({merchantDetails, navigation}: VisitProps) {
  const outlet = merchantDetails.data ?? {};
  const {remarks, checkOut} = useVisit(outlet);
  // "NEXT" of the check-in at a metro station was at the same spot. The visit opens under the loader.
  const isImpatient = useImpatience(!useAppState('toggleLoader'));
  const isStation = useAppState('userDetails')?.category === CommonConst.TVK;
  const offersSummary = useAppState('checkInDetails')?.data?.isOutletSummeryEnabled && !isStation;
  return (
    <Screen
      footer={
        <MainButton title={CommonConst.CHECKOUT_BUTTON_TEXT} onPress={() => !isImpatient() && checkOut()} />
      }
    >
      {/* The visit can be checked out even if this part can't be rendered. */}
      <Boundary around="part">
        <Card row>
          <Picture name="tick" size={40} />
          <Txt fill>
            {CommonConst.CHECKIN_SUCCESSFUL_AT}
            {!isStation && ' '}
            <Span weight="bold">{outlet.retailerName}</Span>
            {isStation && CommonConst.METRO_STATION}
          </Txt>
        </Card>
      </Boundary>
      <RemarksBox {...remarks} />
      {offersSummary && (
        <Card row label={CommonConst.BUSINESS_OUTLET_SUMMERY} onPress={() => openSummary(merchantDetails)}>
          <Picture name="outletSummary" size={32} />
          <Txt weight="bold" fill>
            {CommonConst.BUSINESS_OUTLET_SUMMERY}
          </Txt>
          <Picture name="arrowRight" color={COLORS.color_075EE8} />
        </Card>
      )}
      <MarketForms />
      <CheckedOutMessage navigation={navigation} event={EventConst.Trovik_CHECK_OUT_SUCCESSFUL} />
    </Screen>
  );
}
