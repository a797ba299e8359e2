/** What the page left in its session before it loads the library, which reads it at once. */
sessionStorage.setItem('baseUrl', '/DRAVWebApp');
sessionStorage.setItem('bookCode', 'ALDM');
