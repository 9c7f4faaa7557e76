#!/bin/sh
# Puts a browser build where the gateway serves it, under the eyes of members who have the last one open:
# sh deploy/release.sh dist/web /srv/member-app
set -e
build=$1
site=$2
test -f "$build/index.html"
mkdir -p "$site"

# Pages that are open go on asking for the files of their release. Nobody has the one before that open any more.
if [ -e "$site/.released" ]; then
  find "$site" -type f ! -newer "$site/.released" -mtime +7 -delete
fi
touch "$site/.released"

# Each file is moved in whole: most scripts stay the same from release to release, and a browser that got one half
# written would keep that for a year. The start page comes last: all that it names is there by then.
new=$site/.new
rm -rf "$new"
cp -R "$build" "$new"
(cd "$new" && find . -type d) | while read -r folder; do mkdir -p "$site/$folder"; done
(cd "$new" && find . -type f ! -path ./index.html) | while read -r file; do mv -f "$new/$file" "$site/$file"; done
mv -f "$new/index.html" "$site/index.html"
rm -r "$new"
