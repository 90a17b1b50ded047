import {Card} from '../../../shared/ui/Card';
import {Txt} from '../../../shared/ui/Txt';
import {BillPage} from '../../common/shell/BillPage';
import type {RetailerScreenProps} from '../routeTypes';
import {useCategories} from './useCategories';

/** The categories of billers. */
export function VTMUtilityComponent({navigation}: RetailerScreenProps<'VTMUtilityComponent'>) {
  const {status, categories} = useCategories();
  const open = (link = '') =>
    navigation.navigate('VTMPayBillHomeComponent', {subCategory: link.split('=')[1]});
  return (
    <BillPage status={status}>
      {categories.map(({title, androidDeepLink}) => (
        <Card key={title} onPress={() => open(androidDeepLink)}>
          <Txt size={16}>{title}</Txt>
        </Card>
      ))}
    </BillPage>
  );
}
