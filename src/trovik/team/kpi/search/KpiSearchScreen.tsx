import {ActivityIndicator, FlatList, StyleSheet} from 'react-native';
import {Field} from '@/shared/ui/Field';
import {Column, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {IconButton, Touch} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {GUTTER, RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {BackArrow} from '@/trovik/core/widgets/BackArrow';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {NoMatch} from './NoMatch';
import {useKpiSearch} from './useKpiSearch';

/** Finds somebody below the user by name or number, and opens their figures. */
export function KpiSearchScreen({navigation}: ScreenProps<'KpiSearchScreen'>) {
  const search = useKpiSearch();
  return (
    <Screen ground="white" fixed contentStyle={styles.page}>
      <Row gap={0} style={styles.bar}>
        <BackArrow onPress={() => navigation.goBack()} />
        <Row fill gap={0} style={styles.box}>
          <Picture name="search" size={18} color={COLORS.color_696B6F} />
          <Field
            autoFocus
            accessibilityLabel="Name or mobile number"
            placeholder={CommonConst.SEARCH_PLACE_HOLDER}
            value={search.text}
            onChangeText={search.handleChangeText}
            autoCapitalize="none"
            autoCorrect={false}
            maxLength={100}
            // A placeholder can't wrap into a second line.
            maxFontSizeMultiplier={1.1}
            look={{line: COLORS.transparent, accent: COLORS.transparent, fill: COLORS.transparent, size: 14}}
            style={styles.field}
          />
          <IconButton label="Clear" onPress={search.resetSearchValue} style={styles.clear}>
            <Picture name="close" size={18} />
          </IconButton>
        </Row>
      </Row>
      {!!search.label && <Heading style={styles.label}>{search.label}</Heading>}
      <FlatList
        // The first rows get a new list. One that was empty doesn't report its end if they all fit on the screen.
        key={String(search.people.length > 0)}
        data={search.people}
        keyExtractor={(_, position) => String(position)}
        keyboardShouldPersistTaps="handled"
        onEndReached={search.handleLoadMore}
        onEndReachedThreshold={0.1}
        renderItem={({item}) => <PersonRow person={item} onPick={search.handleSelectRecord} />}
        ListEmptyComponent={search.noMatch && <NoMatch {...search.noMatch} />}
        ListFooterComponent={
          <Column justify="center" style={styles.foot}>
            {search.isLoadingMore && (
              <ActivityIndicator accessibilityLabel="Loading" size="large" color={COLORS.blue} />
            )}
          </Column>
        }
      />
    </Screen>
  );
}

const PersonRow = ({person, onPick}: {person: KpiTeamMember; onPick: (person: KpiTeamMember) => void}) => (
  <Touch onPress={() => onPick(person)} style={styles.person}>
    <Column fill gap={0}>
      <Txt weight="medium">
        {person.userName} - {person.circle}
      </Txt>
      <Txt size={12} tone="muted">
        {person.userNo} - {person.userType}
      </Txt>
    </Column>
    <Picture name="arrowRight" size={18} color={COLORS.color_075EE8} />
  </Touch>
);

const styles = StyleSheet.create({
  page: {padding: 0, gap: 0},
  bar: {paddingVertical: 6, paddingRight: GUTTER},
  box: {paddingLeft: 8, borderWidth: 1, borderRadius: RADIUS.control, borderColor: COLORS.color_DADFE7},
  // The box around the field is its frame. The margins let the box be no higher than the arrow beside it.
  field: {flex: 1, marginLeft: 4, marginVertical: -4},
  // The icon's empty left part overlaps the end of the field, which needs the room.
  clear: {marginLeft: -14},
  label: {paddingHorizontal: GUTTER, paddingVertical: 8},
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: GUTTER,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: COLORS.grey89,
  },
  foot: {minHeight: 56},
});
