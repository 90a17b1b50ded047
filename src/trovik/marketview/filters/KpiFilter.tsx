import {StyleSheet, View} from 'react-native';
import {Choice} from '@/shared/ui/Choice';
import {Column, Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import type {KpiOption, MarketViewKpiFilter} from '@/trovik/core/state/areas/marketView';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {
  chooseKpi,
  hasAnySelectedOption,
  isSevaKendra,
  type KpiChoice,
  offeredBuckets,
  selectBucket,
  selectOption,
  toggleLabel,
} from './kpiChoice';

interface Props {
  choice: KpiChoice;
  /** Shown while no state of the last or the current month is selected. The filter can be applied all the same. */
  kpiErrorMessage?: string;
  onChange: (choice: KpiChoice) => void;
}

export function KpiFilter({choice, kpiErrorMessage, onChange}: Props) {
  const {kpiData, selected, checkedLabels} = choice;
  const offered = selected && offeredBuckets(selected);
  const select = (kpi: MarketViewKpiFilter) => onChange({...choice, selected: kpi});
  return (
    <Column>
      <Heading size={14}>{CommonConst.KPI_FILTER}</Heading>
      <Row wrap gap={0}>
        {kpiData?.map(({name}) => (
          <Chip
            key={name}
            name={name}
            isChosen={name === selected?.name}
            onPress={() => onChange(chooseKpi(choice, name === selected?.name ? null : name))}
          />
        ))}
      </Row>
      {selected?.sections?.map(({label, options}) => (
        <Options
          key={label}
          title={label}
          options={options}
          hasSwatches={label !== CommonConst.USER_PLAN}
          onPress={option => select(selectOption(selected, label, option))}
        />
      ))}
      {offered && (
        <Options
          title={offered.label}
          options={offered.buckets}
          onPress={bucket => select(selectBucket(selected, bucket))}
        />
      )}
      {isSevaKendra(selected) && (
        <View>
          {selected?.label?.map(label => (
            <Choice
              key={label}
              label={label}
              color={COLORS.color_027BFC}
              checked={checkedLabels.includes(label)}
              onPress={() => onChange({...choice, checkedLabels: toggleLabel(checkedLabels, label)})}
            />
          ))}
        </View>
      )}
      {selected && !hasAnySelectedOption(selected) && !!kpiErrorMessage && (
        <Column live>
          <Txt tone="error" size={12}>
            {kpiErrorMessage}
          </Txt>
        </Column>
      )}
    </Column>
  );
}

const Chip = ({name, isChosen, onPress}: {name: string; isChosen: boolean; onPress: () => void}) => (
  <Touch
    accessibilityRole="radio"
    accessibilityLabel={name}
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.target}
  >
    <Txt
      weight="medium"
      color={isChosen ? COLORS.white : COLORS.color_141414}
      style={[styles.chip, isChosen && styles.chosen]}
    >
      {name}
    </Txt>
  </Touch>
);

interface OptionsProps {
  title: string;
  options?: KpiOption[] | null;
  hasSwatches?: boolean;
  onPress: (label: string) => void;
}

const Options = ({title, options, hasSwatches, onPress}: OptionsProps) => (
  <View>
    <Heading size={12} tone="muted">
      {title}
    </Heading>
    <Row wrap gap={0}>
      {options?.map(({label, selected = false, color}) => (
        <Choice
          key={label}
          kind="radio"
          label={`${title}: ${label}`}
          color={COLORS.color_027BFC}
          checked={selected}
          onPress={() => onPress(label)}
          style={styles.option}
        >
          <Row gap={4}>
            {hasSwatches && <View style={[styles.swatch, {backgroundColor: color}]} />}
            <Txt>{label}</Txt>
          </Row>
        </Choice>
      ))}
    </Row>
  </View>
);

const styles = StyleSheet.create({
  target: {maxWidth: '100%', paddingRight: 8},
  chip: {paddingHorizontal: 16, paddingVertical: 8, borderRadius: 18, backgroundColor: COLORS.color_E3E5FF},
  chosen: {backgroundColor: COLORS.black},
  option: {minWidth: '50%', paddingRight: 8},
  swatch: {width: 10, height: 10, borderRadius: 5},
});
