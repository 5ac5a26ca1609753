import type { ImageSourcePropType } from 'react-native';

interface Step {
  /** The name under which the control is `pointable`. */
  control: string;
  picture: ImageSourcePropType;
  /** Shown below the picture; missing for the buttons at the top. */
  label?: string;
  message: string;
}

/** The steps of the home tab's tutorial, in order. */
export const homeSteps: Step[] = [
  {
    control: 'Profile',
    picture: require('@/assets/images/domvela/profile.webp'),
    label: 'Profile',
    message: 'Silakan register atau login sebagai Member DOMVELA Rewards di halaman ini',
  },
  {
    control: 'Home',
    picture: require('@/assets/images/domvela/home.webp'),
    label: 'Home',
    message: 'Temukan produk dan servis yang Anda butuhkan di sini',
  },
  {
    control: 'Order',
    picture: require('@/assets/images/domvela/order-list.webp'),
    label: 'Order',
    message: 'Lihat riwayat pesanan Anda (termasuk juga jadwal pengiriman dan instalasi) di sini',
  },
  {
    control: 'Store Locator',
    picture: require('@/assets/images/domvela/store-locator.webp'),
    label: 'Store Locator',
    message: 'Anda bisa menemukan lokasi toko DOMVELA terdekat di sini',
  },
  {
    control: 'Help Center',
    picture: require('@/assets/images/domvela/help-center.webp'),
    label: 'Help Center',
    message: 'Klik tombol ini untuk menghubungi Help Center DOMVELA',
  },
  {
    control: 'bell',
    picture: require('@/assets/images/domvela/notification.webp'),
    message: 'Dapatkan update terkini dari DOMVELA di sini',
  },
  {
    control: 'cart',
    picture: require('@/assets/images/domvela/cart.webp'),
    message: 'Temukan daftar belanjaan Anda di sini',
  },
  {
    control: 'heart',
    picture: require('@/assets/images/domvela/wishlist.webp'),
    message:
      'Tandai produk yang Anda sukai dengan menekan tombol hati di sudut kanan atas gambar. Semuanya akan tersimpan di menu Wishlist',
  },
];
