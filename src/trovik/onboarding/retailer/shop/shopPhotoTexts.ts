export const shopPhotoTexts = {
  insideShopPhoto: 'Inside shop photo',
  outsideShopPhoto: 'Outside shop photo',
  uploadShopPhotos: 'Upload shop photos*',
  shopPhotoGuideline: 'Shop Photo Guideline’s',
  shopPhotoApproved: 'Shop Photo has been approved.',
  cancelled:
    'Your Application has been cancelled due to multiple re-attempts. Please click on OK to restart retailer onboarding',
};

interface Guideline {
  detailEnglish: string;
  detailHindi: string;
}

const clearAndUpright: Guideline[] = [
  {detailEnglish: 'The photo must be clear', detailHindi: 'फ़ोटो साफ़ होनी चाहिए'},
  {
    detailEnglish: 'The photo must be upright, neither tilted nor in landscape',
    detailHindi: 'फ़ोटो सीधी होनी चाहिए, तिरछी या आड़ी (लैंडस्केप) नहीं',
  },
];

export const shopPhotoGuidelines: [title: Guideline, ...rules: Guideline[]][] = [
  [
    {detailEnglish: 'Inside Shop Photo Rules', detailHindi: 'दुकान के अंदर की फ़ोटो के नियम'},
    {
      detailEnglish: 'The nature of the business and the retailer must be visible',
      detailHindi: 'व्यवसाय का प्रकार और रिटेलर दिखाई देने चाहिए',
    },
    {detailEnglish: 'The walls must be visible', detailHindi: 'दीवारें दिखाई देनी चाहिए'},
    ...clearAndUpright,
  ],
  [
    {detailEnglish: 'Outside Shop Photo Rules', detailHindi: 'दुकान के बाहर की फ़ोटो के नियम'},
    {detailEnglish: 'The shop must not be closed', detailHindi: 'दुकान बंद नहीं होनी चाहिए'},
    {
      detailEnglish: 'The shop must not be temporary or on wheels',
      detailHindi: 'दुकान अस्थायी या पहियों पर नहीं होनी चाहिए',
    },
    ...clearAndUpright,
  ],
  [
    {detailEnglish: 'Non-Permissible Shops', detailHindi: 'इन दुकानों की अनुमति नहीं है'},
    {
      detailEnglish: 'Jewellery, gun and armoury, and liquor shops',
      detailHindi: 'गहनों की, बंदूक और हथियारों की, और शराब की दुकानें',
    },
  ],
];
