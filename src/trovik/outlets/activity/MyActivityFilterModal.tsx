import {format} from 'date-fns/format';
import {subMonths} from 'date-fns/subMonths';
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {track} from '../../../shared/track';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {Picture} from '../../assets/pictures';
import {DateWheel} from '../../common/dates/DateWheel';
import {type DateRange, faultOfRange} from '../../common/dates/dateRange';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {onErrorHandler} from '../../core/overlays/onErrorHandler';
import {CloseButton} from '../../core/widgets/CloseButton';
import {MyButtonPaper} from '../../core/widgets/MyButtonPaper';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {type ActivityFilter, activityFilters} from './activityFilters';

interface Props {
  filter: ActivityFilter;
  /** Leaves everything as it was. */
  onClose: () => void;
  /** The range comes with "customDate" only. */
  onFilterSelected: (filter: ActivityFilter, range?: DateRange) => void;
  /** Loads what was selected. */
  onApiCall: () => void;
}

/** The bank keeps three months; a day counts from midnight UTC. */
function isTooOld({from, to}: DateRange): boolean {
  const limit = subMonths(new Date(), 3).getTime();
  return [from, to].some(day => Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) < limit);
}

/** The sheet that asks for which days. */
export const MyActivityFilterModal = ({filter, onClose, onFilterSelected, onApiCall}: Props) => {
  const dates = useCustomDates(range => onFilterSelected('customDate', range));
  const select = ({value, event}: (typeof activityFilters)[number]) => {
    track(event);
    onFilterSelected(value, value === 'customDate' ? dates.range : undefined);
  };
  return (
    <ModalFrame place="flex-end" onBack={onClose}>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.content}>
        <View style={styles.grip} />
        <CloseButton onPress={onClose} />
        <Text accessibilityRole="header" style={styles.title}>
          {CommonConst.FILTER_DATE_RANGE}
        </Text>
        <View accessibilityRole="radiogroup" style={styles.choices}>
          {activityFilters.map(row => (
            <View key={row.value} style={styles.choice}>
              <Pressable
                accessibilityRole="radio"
                accessibilityLabel={row.label}
                aria-checked={row.value === filter}
                onPress={() => select(row)}
                style={styles.radio}
              >
                <View style={[styles.ring, row.value === filter && styles.chosenRing]} />
              </Pressable>
              <Text style={[styles.label, row.value === filter && styles.chosenLabel]}>{row.label}</Text>
            </View>
          ))}
        </View>
        {filter === 'customDate' && (
          <>
            <DateField
              label={CommonConst.FROM_DATE_LABEL}
              text={dates.texts.from}
              onPress={() => dates.edit('from')}
            />
            <DateField
              label={CommonConst.TO_DATE_LABEL}
              text={dates.texts.to}
              onPress={() => dates.edit('to')}
            />
          </>
        )}
        <MyButtonPaper
          title={CommonConst.DONE_LABEL}
          onPress={() => {
            track(EventConst.CLICK_MY_ACTIVITIES_DONE_BUTTON);
            onApiCall();
          }}
        />
      </ScrollView>
      {dates.wheel && <DateWheel {...dates.wheel} />}
    </ModalFrame>
  );
};

/** The two dates of the user's own range. */
function useCustomDates(onAccept: (range: DateRange) => void) {
  const [opened] = useState(() => new Date());
  const [range, setRange] = useState<DateRange>({from: opened, to: opened});
  /** Where the wheel stands: a date that is too old stays there without being accepted. */
  const [turned, setTurned] = useState(range);
  const [end, edit] = useState<keyof DateRange>();

  const onCustomDateHandler = (edited: keyof DateRange, date: Date) => {
    edit(undefined);
    const wanted = {...range, [edited]: date};
    const fault = faultOfRange(wanted);
    if (fault) return onErrorHandler({message2: fault});
    setTurned({...turned, [edited]: date});
    if (isTooOld(wanted)) return onErrorHandler({message2: CommonConst.DATE_LIMIT_ERROR});
    setRange(wanted);

    onAccept(wanted);
  };

  const toText = (date: Date) => format(date, date === opened ? 'dd/MM/yyyy' : 'dd-MM-yyyy');
  return {
    range,
    texts: {from: toText(range.from), to: toText(range.to)},
    edit,
    wheel: end && {end, date: turned[end], onOk: (date: Date) => onCustomDateHandler(end, date)},
  };
}

const DateField = ({label, text, onPress}: {label: string; text: string; onPress: () => void}) => (
  <View style={styles.field}>
    <Text style={styles.label}>
      {label}
      <Text style={styles.required}>*</Text>
    </Text>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}${text}`}
      onPress={onPress}
      style={styles.date}
    >
      <Text style={styles.chosenLabel}>{text}</Text>
      <Picture name="calendar" size={20} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    flexGrow: 0,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.white,
  },
  content: {gap: 12, padding: 16},
  grip: {alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: COLORS.color_C4C4C4},
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 18, color: COLORS.color_292C31},
  choices: {flexDirection: 'row', flexWrap: 'wrap'},
  choice: {flexDirection: 'row', alignItems: 'center', width: '50%'},
  radio: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  ring: {width: 20, height: 20, borderRadius: 10, borderWidth: 2, borderColor: COLORS.color_87888A},
  chosenRing: {borderWidth: 6, borderColor: COLORS.color_075EE8},
  label: {flexShrink: 1, fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.color_292C31},
  chosenLabel: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_292C31},
  field: {gap: 2},
  required: {color: COLORS.red},
  date: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: COLORS.color_C4C4C4,
  },
});
