/** The terms of delivery, the same on all pages. */
export const deliveryTerms = [
  {
    title: 'Delivery To Home (Regular)',
    html: `<p>Pesanan dikirim ke alamat yang Anda pilih dalam <strong>2 sampai 5 hari kerja</strong> untuk area Jabodetabek dan <strong>4 sampai 14 hari kerja</strong> untuk area lainnya. Layanan ini menjangkau seluruh Indonesia.</p>`,
  },
  {
    title: 'Delivery To Home (Instant)',
    html: `<p>Domvela bekerja sama dengan GO-JEK dan Blue Bird untuk layanan Instant Delivery dan Same Day Delivery, sehingga pesanan tiba di hari yang sama.</p>`,
  },
  {
    title: 'Syarat & Ketentuan pengiriman dengan GO-SEND & Blue Bird',
    html: `<ol>
<li>Nomor telepon di profil Anda harus aktif, dan titik koordinat alamat pengiriman harus diisi saat checkout.</li>
<li>Pesanan dikirim dari toko Domvela di area berikut.
<ul>
<li><strong>GoSend:</strong> Jabodetabek (sebagian Jakarta, Bogor, Depok, Tangerang, dan Bekasi), Jawa Barat (sebagian Karawang, Cirebon, Kota Bandung, dan Tasikmalaya), Jawa Tengah (sebagian Semarang, Purwokerto, dan Tegal), Jawa Timur (sebagian Gresik, Kediri, Malang, dan Surabaya), sebagian Yogyakarta, Bali (Denpasar dan Kuta), sebagian Batam, Sulawesi (sebagian Makassar dan Manado), sebagian Maluku, Sumatra (sebagian Lampung, Medan, Palembang, dan Pekanbaru), dan Kalimantan (sebagian Banjarmasin).</li>
<li><strong>Blue Bird:</strong> Jabodetabek.</li>
</ul></li>
<li>Produk dapat dikirim dari toko yang berbeda, tergantung stok. Satu pengemudi hanya membawa produk dari satu toko.</li>
<li>Jarak pengiriman paling jauh 40 km dengan GoSend dan 60 km dengan Blue Bird.</li>
<li>Semua pengiriman mulai diproses pukul 11:30 waktu setempat setiap hari.</li>
<li>Pesanan pada hari Sabtu, Minggu, atau hari libur nasional diproses pada hari berikutnya.</li>
</ol>
<p><strong>Instant Delivery:</strong></p>
<ul>
<li>Pesanan GoSend sebelum pukul 19:00 diproses di hari yang sama antara pukul 11:00 dan 20:00 waktu setempat.</li>
<li>Pesanan Blue Bird sebelum pukul 17:00 diproses di hari yang sama antara pukul 11:00 dan 18:00 waktu setempat.</li>
<li>Pesanan tiba paling lama 3 jam setelah diambil pengemudi.</li>
<li>Ukuran paket terbesar (panjang × lebar × tinggi): GoSend 70 cm × 70 cm × 50 cm dan 20 kg, Blue Bird 160 cm × 125 cm × 65 cm dan 200 kg.</li>
</ul>
<p></p>
<p><strong>Same Day Delivery</strong></p>
<ul>
<li>Pesanan tiba di hari yang sama jika dibayar sebelum pukul 12:59 WIB.</li>
<li>Pengiriman membutuhkan 6 sampai 8 jam setelah diambil pengemudi.</li>
<li>Ukuran paket terbesar 40 cm × 40 cm × 17 cm dan 5 kg.</li>
</ul>`,
  },
];
