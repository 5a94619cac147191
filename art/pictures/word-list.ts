/**
 * Pictures with words in them: one for each language that is named here. The game finds them under
 * the address that the language's table in src/i18n holds for the same key, so take the file's
 * path from there.
 */
export interface WordPicture {
  /** title: big and festive; help: one line over the play field; button: a label on candy. */
  look: 'title' | 'help' | 'button';
  /** The button's face. */
  color?: 'pink' | 'green' | 'blue' | 'red' | 'purple' | 'gray';
  /** Left of a button's words. */
  icon?: 'skewer' | 'live' | 'ad' | 'bell';
  /** To both sides of a help line: "left and right". */
  arrows?: boolean;
  width: number;
  height: number;
  words: { [language: string]: string };
}

const help = (words: WordPicture['words']): WordPicture => ({
  look: 'help',
  width: 720,
  height: 180,
  words,
});

export const WORD_PICTURES = {
  // the kitchen and the sugar screen
  makeCandyButtonImage: {
    look: 'button',
    color: 'pink',
    icon: 'skewer',
    width: 500,
    height: 200,
    words: {
      en: 'Make Glacette',
      ko: 'Glacette 만들기',
      ja: 'Glacetteを作る',
      th: 'ทำ Glacette',
      vi: 'Làm Glacette',
      es: 'Hacer Glacette',
      pt: 'Fazer Glacette',
      cn: '制作 Glacette',
    },
  },
  disalbedMakeCandyButtonImage: {
    look: 'button',
    color: 'gray',
    icon: 'skewer',
    width: 500,
    height: 200,
    words: {
      en: 'Make Glacette',
      ko: 'Glacette 만들기',
      ja: 'Glacetteを作る',
      th: 'ทำ Glacette',
      vi: 'Làm Glacette',
      es: 'Hacer Glacette',
      pt: 'Fazer Glacette',
      cn: '制作 Glacette',
    },
  },
  stickHelpTextImage: help({
    en: 'Drag fruits onto the stick!',
    ko: '과일을 꼬치에 꽂아주세요!',
    ja: 'フルーツを串にさしてね!',
    th: 'ลากผลไม้มาเสียบไม้เลย!',
    vi: 'Kéo trái cây vào que nhé!',
    es: '¡Arrastra la fruta al palito!',
    pt: 'Arraste as frutas até o palito!',
    cn: '把水果串到竹签上吧!',
  }),
  sugarHelpTextImage: help({
    en: 'Hold to pour the sugar!',
    ko: '꾹 눌러 설탕을 부어주세요!',
    ja: '長押しで砂糖を入れよう!',
    th: 'กดค้างเพื่อเทน้ำตาล!',
    vi: 'Giữ để đổ đường nhé!',
    es: '¡Mantén para echar azúcar!',
    pt: 'Segure para pôr o açúcar!',
    cn: '按住倒入白糖!',
  }),
  waterHelpTextImage: help({
    en: 'Hold to pour the water!',
    ko: '꾹 눌러 물을 부어주세요!',
    ja: '長押しで水を入れよう!',
    th: 'กดค้างเพื่อเทน้ำ!',
    vi: 'Giữ để đổ nước nhé!',
    es: '¡Mantén para echar agua!',
    pt: 'Segure para pôr a água!',
    cn: '按住倒入清水!',
  }),
  gasHelpTextImage: help({
    en: 'Turn on the stove!',
    ko: '가스불을 켜주세요!',
    ja: 'コンロに火をつけてね!',
    th: 'เปิดเตาเลย!',
    vi: 'Bật bếp lên nào!',
    es: '¡Enciende el fuego!',
    pt: 'Acenda o fogão!',
    cn: '打开燃气灶!',
  }),
  stirHelpTextImage: {
    ...help({
      en: 'Swirl it in the syrup!',
      ko: '시럽에 휘휘 저어주세요!',
      ja: 'シロップの中でくるくる!',
      th: 'คนในน้ำเชื่อมเลย!',
      vi: 'Khuấy trong si-rô nào!',
      es: '¡Gíralo en el almíbar!',
      pt: 'Gire na calda!',
      cn: '在糖浆里转一转!',
    }),
    arrows: true,
  },
  completeTextImage: {
    look: 'title',
    width: 492,
    height: 189,
    words: {
      en: 'All done!',
      ko: '완성!',
      ja: 'できあがり!',
      th: 'เสร็จแล้ว!',
      vi: 'Xong rồi!',
      es: '¡Listo!',
      pt: 'Pronto!',
      cn: '完成啦!',
    },
  },
  mukBangButtonImage: {
    look: 'button',
    color: 'pink',
    icon: 'live',
    width: 460,
    height: 220,
    words: {
      en: 'Eat it LIVE',
      ko: '먹방 시작',
      ja: 'モッパン開始',
      th: 'เริ่มกินโชว์',
      vi: 'Ăn LIVE',
      es: 'Comer en VIVO',
      pt: 'Comer AO VIVO',
      cn: '开始吃播',
    },
  },

  // the live show
  startLiveButtonImage: {
    look: 'button',
    color: 'red',
    icon: 'live',
    width: 500,
    height: 200,
    words: {
      en: 'Go LIVE',
      ko: '방송 시작',
      ja: '配信スタート',
      th: 'เริ่มไลฟ์',
      vi: 'Phát LIVE',
      es: 'En VIVO',
      pt: 'AO VIVO',
      cn: '开始直播',
    },
  },
  eatingEndTitleImage: {
    look: 'title',
    width: 600,
    height: 200,
    words: {
      en: 'Show complete!',
      ko: '먹방 완료!',
      ja: '配信おつかれさま!',
      th: 'จบไลฟ์แล้ว!',
      vi: 'Hết buổi LIVE!',
      es: '¡Directo completo!',
      pt: 'Live completa!',
      cn: '直播完成!',
    },
  },
  missionCompleteImage: {
    look: 'title',
    width: 450,
    height: 300,
    words: {
      en: 'Mission\ncomplete!',
      ko: '미션\n성공!',
      ja: 'ミッション\n成功!',
      th: 'ภารกิจ\nสำเร็จ!',
      vi: 'Nhiệm vụ\nhoàn thành!',
      es: '¡Misión\ncumplida!',
      pt: 'Missão\ncumprida!',
      cn: '任务\n完成!',
    },
  },
  specialMissionCompleteImage: {
    look: 'title',
    color: 'purple',
    width: 450,
    height: 300,
    words: {
      en: 'Special\nmission\ncomplete!',
      ko: '스페셜 미션\n성공!',
      ja: 'スペシャル\nミッション\n成功!',
      th: 'ภารกิจพิเศษ\nสำเร็จ!',
      vi: 'Nhiệm vụ\nđặc biệt\nhoàn thành!',
      es: '¡Misión\nespecial\ncumplida!',
      pt: 'Missão\nespecial\ncumprida!',
      cn: '特别任务\n完成!',
    },
  },

  // gifts
  subscribeButtonImage: {
    look: 'button',
    color: 'red',
    icon: 'bell',
    width: 400,
    height: 200,
    words: {
      en: 'Subscribe',
      ko: '구독하기',
      ja: 'チャンネル登録',
      th: 'ติดตาม',
      vi: 'Đăng ký',
      es: 'Suscribirse',
      pt: 'Inscrever-se',
      cn: '订阅',
    },
  },
  fiveMinAdButtonImage: {
    look: 'button',
    color: 'green',
    icon: 'ad',
    width: 500,
    height: 200,
    words: {
      en: 'Get my gift',
      ko: '선물 받기',
      ja: 'プレゼントをもらう',
      th: 'รับของขวัญ',
      vi: 'Nhận quà',
      es: 'Mi regalo',
      pt: 'Meu presente',
      cn: '领取礼物',
    },
  },
  shopFrameImage: {
    look: 'title',
    width: 500,
    height: 200,
    words: {
      en: 'Shop',
      ko: '상점',
      ja: 'ショップ',
      th: 'ร้านค้า',
      vi: 'Cửa hàng',
      es: 'Tienda',
      pt: 'Loja',
      cn: '商店',
    },
  },

  // the mini games
  FanSignTitleImage: {
    look: 'title',
    width: 1161,
    height: 608,
    words: {
      en: "Pobbi's\nFan Sign",
      ko: 'Pobbi의\n팬 사인회',
      ja: 'Pobbiの\nサイン会',
      tw: 'Pobbi的\n簽名會',
    },
  },
  moleGameTitleImage: {
    look: 'title',
    width: 900,
    height: 600,
    words: { en: 'Mole\nPop!', ko: '두더지\n팡팡!', ja: 'もぐら\nポン!', tw: '打地鼠\n啪啪!' },
  },
  moleGameStartBtnImage: {
    look: 'button',
    color: 'green',
    width: 480,
    height: 380,
    words: { en: 'Start', ko: '시작' },
  },
  CategorizeGameTitleImage: {
    look: 'title',
    width: 1162,
    height: 608,
    words: {
      en: 'Doll\nSorting',
      ko: '인형\n분류하기',
      ja: 'ぬいぐるみ\n仕分け',
      tw: '娃娃\n分類',
    },
  },
} as const satisfies Record<string, WordPicture>;
