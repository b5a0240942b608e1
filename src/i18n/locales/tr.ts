import type { OwnTexts } from './translation'

export default {
  home: {
    appointmentTitle: 'Rezerve Edilmiş Dersler',
    appointmentEmpty: 'Herhangi bir ders rezervasyonunuz bulunmamakta.',
    enterClass: 'Sınıfa Gir',
    canEnterRoom: 'Ders saatinden {{minutes}} dk önce sınıfa girebilirsin',
    canEnterRoom2: 'Ders saatinden {{minutes}} dk önce sınıfa girebilirsin',
    classWillBegin: 'Canlı derse giriş yapabilirsin',
    classHasBegun: 'Canlı derse giriş yapabilirsin',
    enterRoomLessonDetail: 'Ders Detayı',
    enterRoomCancel: 'Kapat',
  },
  userCenter: {
    logOut: 'Çıkış Yap',
  },
  date: {
    tomorrow: 'Yarın',
    weekdaysShort: 'Pa_Pt_Sa_Ça_Pe_Cu_Ct',
  },
  deviceTest: {
    helpTip3: 'My Profile - Contact Zarvo',
  },
  lesson: {
    goClassroom: 'Sınıfa Gir',
  },
  country: {
    cn: 'Çin',
    hk: 'HK, Çin',
    mo: 'Makao, Çin',
    tw: 'Tayvan, Çin',
    ko: 'Güney Kore',
    tr: 'Türkiye',
    jp: 'Japonya',
    us: 'Amerika',
    ca: 'Kanada',
  },
  other: {
    photos: 'Fotoğraf',
  },
  homeAgreementModal: {
    content_5: 'The authorization of the Policy can be modified by path “My Profile-Settings- System Permissions”',
  },
  spoken: {
    play: 'Oynat',
    pause: 'Duraklat',
    stop: 'Durdur',
    position: 'Oynatma konumu',
    video: 'Video',
    song: 'Şarkı',
    record: 'Ses kaydet',
    ownRecording: 'Kendi kaydım',
    previous: 'Önceki',
    next: 'Sonraki',
    again: 'Tekrar',
    remove: 'Sil',
    turn: 'Döndür',
    menu: 'Menü',
    map: 'Harita',
    frames: 'Çerçeveler',
    day: 'Gündüz',
    night: 'Gece',
    activity: 'Etkinlik',
    qrCode: 'QR kodu',
  },
} satisfies OwnTexts
