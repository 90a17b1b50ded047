test('gives the size of an upright screen even if the app was started with the phone held sideways', () =>
  jest.isolateModulesAsync(async () => {
    const screen = {width: 640, height: 336.5, scale: 2, fontScale: 1};
    require('react-native').Dimensions.set({screen, window: screen});
    require('~sandbox/host/host').installModules();
    const {getDefaultValuesForSimBinding} =
      require('./simBindingDefaults') as typeof import('./simBindingDefaults');
    const sim = {id: 0, simMcc: '404', simMnc: '10', SubscriptionId: 1};
    const {device} = await getDefaultValuesForSimBinding(sim);
    expect(device).toMatchObject({screenWidth: 336.5, screenHeight: 640});
  }));
