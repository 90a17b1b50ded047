import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {readFigure} from '@/shared/readFigure';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {listOf} from '@/trovik/core/requests/replies';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DeviceInventory, InventoryGroup, RoleCount} from '../deviceRecords';
import {deviceInventoryApiCall} from '../deviceRequests';

function toGroup(group: InventoryGroup | null | undefined) {
  const own = readFigure(group?.selfDevicesCount) || 0;
  return {
    own,
    total: own + (readFigure(group?.totalDevicesCount) || 0),
    byRole: listOf(group?.viewedByUsers),
    byAge: listOf(group?.viewedByAgeing),
  };
}

function toInventory({user, deviceInventory, deviceActivated, selectedTab}: DeviceInventory) {
  const accepted = toGroup(deviceInventory);
  const ownRole: RoleCount = {role: user?.designation ?? '', deviceCount: accepted.own};
  return {
    user: {...user, selfDeviceCount: accepted.own},
    accepted: {...accepted, byRole: [ownRole, ...accepted.byRole]},
    activated: toGroup(deviceActivated),
    selectedDevices: selectedTab ?? '',
  };
}

const fetchInventory = () =>
  underLoader(async () => {
    const reply = await deviceInventoryApiCall();
    return reply && toInventory(reply);
  });

export function useTeamInventory() {
  const [inventory, setInventory] = useState<ReturnType<typeof toInventory>>();
  const [isPressed, setPressed] = useState(false);
  useOnFirstShow(() => fetchInventory().then(setInventory));

  const selectedDevices = isPressed ? CommonConst.INVENTORY_DEVICES : (inventory?.selectedDevices ?? '');
  const isSelected = selectedDevices === CommonConst.INVENTORY_DEVICES;

  const openRole = (item: RoleCount) => {
    if (!inventory) return;
    openRoute('UsersDevicesListScreen', {
      item,
      selectedDevices,
      cardType: CommonConst.VIEW_BY_USERS,
      roleData: inventory.accepted.byRole,
      userData: inventory.user,
    });
  };

  return {
    user: inventory?.user,
    total: inventory?.accepted.total ?? 0,
    shown: isSelected ? inventory?.accepted : inventory?.activated,
    isSelected,
    select: () => setPressed(true),
    openRole,
  };
}
