import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../assets/pictures';
import {MerchantCardItem, RetailerCardItem} from '../common/outlet/SummaryCards';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import type {ScreenProps} from '../core/navigation/routeTypes';
import {Notice} from '../core/widgets/Notice';
import {CommonConst} from '../texts/CommonConst';
import {Carousel} from './Carousel';
import {useOutletBusinessSummary} from './useOutletBusinessSummary';

const types = [
  {code: 'RET', name: 'Retailer', Card: RetailerCardItem},
  {code: 'MER', name: 'Merchant', Card: MerchantCardItem},
];
const typeOf = (code: string) => types.find(type => type.code === code);

/** An outlet's business figures, a card for each category. */
export function OutletBusinessSummary({route: {params = {}}}: ScreenProps<'outletbusinesssummary'>) {
  const {outlet, type, categories, message, onSelectDropdown, closeMessage} =
    useOutletBusinessSummary(params);
  const Card = typeOf(type)?.Card;
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <ScrollView nestedScrollEnabled style={styles.outlet}>
          <Text style={styles.name}>{outlet?.outletName}</Text>
          <Text style={styles.address}>{outlet?.address?.addressLine1}</Text>
        </ScrollView>
        <TypeChoice type={type} onSelect={onSelectDropdown} />
      </View>
      <View style={styles.number}>
        <Text style={styles.numberLabel}>Mobile Number</Text>
        <Text style={styles.numberText}>{outlet?.outletNumber}</Text>
      </View>
      {categories && Card && (
        <Carousel key={type} items={categories} renderCard={category => <Card category={category} />} />
      )}
      {!!message && <Notice text={` ${message} `} onOk={closeMessage} onBack={closeMessage} />}
    </View>
  );
}

function TypeChoice({type, onSelect}: {type: string; onSelect: (type: string) => void}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.choice}>
      <Text style={styles.choiceLabel}>{CommonConst.OUTLET_TYPE_LABEL}</Text>
      <Pressable
        accessibilityRole="combobox"
        accessibilityLabel={CommonConst.OUTLET_TYPE_LABEL}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.option}
      >
        <Text style={styles.optionText}>{typeOf(type)?.name ?? CommonConst.OUTLET_TYPE_LABEL}</Text>
        <Picture name={isOpen ? 'chevron' : 'downArrow'} size={18} />
      </Pressable>
      {isOpen &&
        types.map(({code, name}) => (
          <Pressable
            key={code}
            accessibilityRole="menuitem"
            aria-selected={code === type}
            onPress={() => {
              setOpen(false);
              onSelect(code);
            }}
            style={styles.option}
          >
            <Text style={[styles.optionText, code === type && styles.selected]}>{name}</Text>
          </Pressable>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  header: {
    flexDirection: 'row',
    gap: 12,
    margin: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: COLORS.headerBackground,
  },
  outlet: {flex: 1, maxHeight: 84},
  name: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 16, color: COLORS.white},
  address: {marginTop: 4, fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, color: COLORS.white},
  choice: {width: 128, gap: 4},
  choiceLabel: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, color: COLORS.white},
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: COLORS.white,
  },
  optionText: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 14,
    color: COLORS.color_292C31,
  },
  selected: {fontFamily: FONT_FAMILY.HeroNewSemiBold, color: COLORS.color_075EE8},
  number: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 10,
    marginBottom: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: COLORS.white,
  },
  numberLabel: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.color_696B6F},
  numberText: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.headerBackground},
});
