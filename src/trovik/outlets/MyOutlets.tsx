import {useRef} from 'react';
import type {ButtonHandle} from '@/shared/ui/Button';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {Pagination} from '@/trovik/core/widgets/Pagination';
import {Tabbar} from '@/trovik/core/widgets/Tabbar';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {DataTableComp} from './DataTableComp';
import {useMyOutlets} from './useMyOutlets';

const tabs = [
  {id: 0, title: 'All Outlets'},
  {id: 1, title: 'Search'},
];

/** The agent's outlets, page by page, and a search among them. */
export function MyOutlets() {
  const {section, onTabSelect, showPage, setOutletName, search, navigateToDetails} = useMyOutlets();
  const button = useRef<ButtonHandle>(null);
  return (
    <CardContainer fixed>
      <Tabbar tabdata={tabs} selected={section.selected} select={onTabSelect} />
      {section.outletDataTable && (
        <>
          <DataTableComp dataArray={section.outletData} click={navigateToDetails} />
          <Pagination page={section.page + 1} totalPageCount={section.totalPageCount} onPaginate={showPage} />
        </>
      )}
      {section.search && (
        <>
          <CustomTextInput
            label={MessageConst.OUTLETNAME_OR_NUMBER_LABEL}
            text={section.name ?? ''}
            onChange={setOutletName}
            // The keyboard may suggest the words of a name, but `true` would also correct them.
            autoCorrect={undefined}
            submit={button}
          />
          {section.searchDataTable && (
            <DataTableComp dataArray={section.searchOutletData} click={navigateToDetails} />
          )}
          <MyButtonPaper ref={button} title="Search" onPress={search} />
        </>
      )}
    </CardContainer>
  );
}
