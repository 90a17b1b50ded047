import {walk} from './phone';

type Navigation = typeof import('../../src/trovik/core/navigation/openRoute');

walk(
  'goes through the tabs, the drawer and the FASTag pages',
  async ({page, load, control, logIn, press, see, miss}) => {
    await logIn('9000000001');
    await see('Hello, Asha Verma');

    await press('My Outlets');
    await see('View My Outlets');
    await press('Market View');
    await press('APPLY');
    await see('OUTLET LIST');
    await press('My Activities');
    await control('Market View').waitFor({state: 'hidden'});
    await press('Back');
    await see('Hello, Asha Verma');

    await press('Menu');
    await press('Help And Support');
    await see('For Merchant');
    await press('Back');
    await miss('Last login');

    const navigation = await load<Navigation>('src/trovik/core/navigation/openRoute.ts');
    await navigation.evaluate(({openRoute}) => openRoute('fastag'));
    const site = page.frameLocator('iframe');
    await site.getByText('Scan barcode').click();
    await page.getByText('Read the sample bar code').click();
    await site.getByText('8900000000012').waitFor();
  },
);
