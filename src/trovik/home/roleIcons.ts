import type {RoleIcon} from '../core/records';
import {actions} from '../core/state';
import {store} from '../core/store';

/** Stores which features the user sees, on the home and in the drawer, each in the bank's order. */
export function filterNSortRoleIcons(icons: unknown): void {
  if (!Array.isArray(icons)) return;
  const shownAs = (widgetType: string) =>
    (icons as RoleIcon[])
      .filter(icon => icon?.widgetType === widgetType)
      .sort((one, other) => Number(one.displayOrder) - Number(other.displayOrder));
  store.dispatch(actions.getDashboardRolesIcons(shownAs('QUICK_ICON')));
  store.dispatch(actions.getHamburgerRolesIcons(shownAs('HAMBURGER')));
}
