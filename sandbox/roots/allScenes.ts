// The sample scenes of all features, each under the name of its file.
import type {Scene, TrovikScene, Way} from './scene';
import {attendance} from './scenes/attendance';
import {auth} from './scenes/auth';
import {billMerchant} from './scenes/billMerchant';
import {billRetailer} from './scenes/billRetailer';
import {capture} from './scenes/capture';
import {currentAccount} from './scenes/currentAccount';
import {currentAccountDetails} from './scenes/currentAccountDetails';
import {currentAccountLastSteps} from './scenes/currentAccountLastSteps';
import {devices} from './scenes/devices';
import {distributor} from './scenes/distributor';
import {home} from './scenes/home';
import {marketView} from './scenes/marketView';
import {outlets} from './scenes/outlets';
import {promotion} from './scenes/promotion';
import {rekyc} from './scenes/rekyc';
import {retailer} from './scenes/retailer';
import {selfService} from './scenes/selfService';
import {team} from './scenes/team';

export const trovikScenes: Record<string, Record<string, TrovikScene>> = {
  auth,
  home,
  attendance,
  outlets,
  marketView,
  team,
  devices,
  capture,
  retailer,
  distributor,
  currentAccount,
  currentAccountLastSteps,
  currentAccountDetails,
  rekyc,
  promotion,
};

export const tilloraStacks: Record<string, {ways: Record<string, Way>; scenes: Record<string, Scene>}> = {
  billRetailer,
  billMerchant,
  selfService,
};
