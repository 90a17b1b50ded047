import type {ReactElement} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {SkinContext} from '@/shared/ui/skin';
import {Heading} from '@/shared/ui/Txt';
import {GUTTER, TARGET} from '@/shared/ui/tokens';
import {cardSkin} from '../look/skins';
import type {Statement} from './statement';
import {TransactionListItem} from './TransactionListItem';

/** `footer` scrolls with the list, below the last entry. */
export const TransactionList = ({statement, footer}: {statement: Statement; footer?: ReactElement}) => (
  <SkinContext value={cardSkin}>
    <FlatList
      key={statement.id}
      data={statement.rows}
      windowSize={5}
      renderItem={({item}) =>
        typeof item === 'string' ? (
          <Heading size={14} weight="bold" style={styles.day}>
            {item}
          </Heading>
        ) : (
          <TransactionListItem element={item} account={statement.account} />
        )
      }
      ListFooterComponent={footer}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  </SkinContext>
);

const styles = StyleSheet.create({
  // The list extends into the screen's side margins, so that the cards' shadows aren't cut off.
  list: {marginHorizontal: -GUTTER},
  // With this padding the last card can be scrolled above the mail button.
  content: {paddingHorizontal: GUTTER, paddingBottom: TARGET + 2 * GUTTER},
  day: {marginTop: 4, marginBottom: 8},
});
