import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Heading, Txt} from '@/shared/ui/Txt';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {RadiusChoice} from '../records';
import {KpiFilter} from './KpiFilter';
import {OutletTypeFilterItem} from './OutletTypeFilterItem';
import {RadioGroup, toRadiusOptions} from './RadioGroup';
import {type Filters, toggleRow} from './searchFilters';

const headings: Record<string, string | undefined> = {
  [CommonConst.MER]: CommonConst.MERCHANT_TYPE,
  [CommonConst.RET]: CommonConst.RETAILER_TYPE,
  [CommonConst.DST]: CommonConst.DISTRIBUTOR_TYPE,
};

interface Props {
  outletType?: string;
  radii: RadiusChoice[];
  filters: Filters;
  onChange: (changes: Partial<Filters>) => void;
  /** Another section. For distributors it stands above their rows, otherwise last. */
  coverage?: ReactNode;
}

/** The sections of the filter panel for outlets. */
export function OutletFilters({outletType = '', radii, filters, onChange, coverage}: Props) {
  const {radius, rows, noFiltersMessage, kpi, kpiErrorMessage} = filters;
  const heading = headings[outletType];
  const forDistributors = outletType === CommonConst.DST;
  return (
    <>
      <RadioGroup
        title={CommonConst.SELECT_RADIUS}
        options={toRadiusOptions(radii)}
        value={radius}
        onChange={metres => onChange({radius: metres})}
      />
      {!!heading && (
        <View>
          <Heading size={14}>{heading}</Heading>
          {forDistributors && !!noFiltersMessage && <Txt tone="muted">{noFiltersMessage}</Txt>}
          {forDistributors && !!coverage && <View style={styles.coverage}>{coverage}</View>}
          {rows.map(row => (
            <OutletTypeFilterItem
              key={row.key}
              item={row}
              itemClick={({key}) => onChange({rows: toggleRow(rows, key)})}
            />
          ))}
        </View>
      )}
      {outletType === CommonConst.RET && kpi.kpiData && (
        <KpiFilter
          choice={kpi}
          kpiErrorMessage={kpiErrorMessage}
          onChange={choice => onChange({kpi: choice})}
        />
      )}
      {!forDistributors && coverage}
    </>
  );
}

const styles = StyleSheet.create({coverage: {marginTop: 16}});
