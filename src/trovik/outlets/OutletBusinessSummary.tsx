/*
 * Lays out an outlet's name, address and number, a choice between retailer and merchant, and a
 * carousel of cards for the chosen type. useOutletBusinessSummary supplies the outlet, the type,
 * its categories and any message from the route's params; this screen draws them and hands the
 * user's choice back. A message appears as a notice until it is closed.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Detail} from '@/shared/ui/Detail';
import {Screen} from '@/shared/ui/Screen';
import {SelectField} from '@/shared/ui/SelectField';
import {useScaleFont} from '@/shared/ui/scaling';
import {Heading, Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {Carousel} from '@/trovik/core/widgets/Carousel';
import {Notice} from '@/trovik/core/widgets/Notice';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MerchantCardItem, RetailerCardItem} from './SummaryCards';
import {useOutletBusinessSummary} from './useOutletBusinessSummary';

/**
 * Serves both as the options of the select field and as the lookup from a type to the component
 * for its cards, so the two can't drift apart.
 */
const types = [
  {value: 'RET', label: 'Retailer', Figures: RetailerCardItem},
  {value: 'MER', label: 'Merchant', Figures: MerchantCardItem},
];

/** An outlet's business figures, a card for each category. */
export function OutletBusinessSummary({route: {params = {}}}: ScreenProps<'outletbusinesssummary'>) {
  // params defaults to an empty object above, so a route opened without any doesn't fail here.
  const {outlet, type, categories, message, onSelectDropdown, closeMessage} =
    useOutletBusinessSummary(params);
  // Lets the header's height limit grow with the text: four lines of 22 make 88 before scaling.
  const scaleFont = useScaleFont();
  // Undefined while no listed type is chosen, and the carousel is then left out.
  const Figures = types.find(({value}) => value === type)?.Figures;
  // The carousel has the type as its key, so a switch mounts a new one that keeps nothing, such as
  // a position, from the other type's cards.
  return (
    <Screen contentStyle={styles.page}>
      <Card row style={styles.header}>
        <ScrollView
          nestedScrollEnabled
          persistentScrollbar
          style={[styles.outlet, {maxHeight: scaleFont(4 * LINE)}]}
        >
          <Heading tone="inverse">{outlet?.outletName}</Heading>
          <Txt size={12} tone="inverse" style={styles.address}>
            {outlet?.address?.addressLine1}
          </Txt>
        </ScrollView>
        <SelectField
          label={CommonConst.OUTLET_TYPE_LABEL}
          options={types}
          value={type}
          onChange={onSelectDropdown}
          look={{shape: 'outlined', fill: COLORS.white, line: COLORS.white, size: 14}}
          style={styles.choice}
        />
      </Card>
      <Card style={styles.number}>
        <Detail inline label="Mobile Number" value={outlet?.outletNumber} />
      </Card>
      {categories && Figures && (
        <Carousel
          key={type}
          items={categories}
          share={0.9}
          aside={{opacity: 0.5, scale: 1}}
          renderCard={category => <Figures category={category} />}
        />
      )}
      {!!message && <Notice text={` ${message} `} onOk={closeMessage} onBack={closeMessage} />}
    </Screen>
  );
}

/** The line height of both name and address, so that their scroll area ends between two lines. */
const LINE = 22;

/**
 * The choice takes 46% of the header until that would exceed 240, which happens at a width of
 * about 522.
 */
const styles = StyleSheet.create({
  // Lets the cards be as wide as the window.
  page: {flexGrow: 1, maxWidth: '100%', gap: 8, paddingHorizontal: 0, paddingTop: 8, paddingBottom: 0},
  header: {marginHorizontal: 8, alignItems: 'flex-start', backgroundColor: COLORS.headerBackground},
  outlet: {flex: 1},
  address: {lineHeight: LINE},
  choice: {width: '46%', maxWidth: 240},
  number: {marginHorizontal: 8},
});
